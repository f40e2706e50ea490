/*
 * Carries a percentage as a plain value; setting it triggers nothing.
 */
namespace Game.UI;

public sealed class CCProgressNode : CCNode
{
    public float percentage;
}
