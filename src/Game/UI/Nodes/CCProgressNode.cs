namespace Game.UI;

/// <summary>A node with a progress value.</summary>
public sealed class CCProgressNode : CCNode
{
    public float percentage;
}
