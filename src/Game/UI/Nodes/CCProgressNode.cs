namespace Game.UI;

/// <summary>A node that knows how far something has come.</summary>
public sealed class CCProgressNode : CCNode
{
    public float percentage;
}
