namespace Game.UI;

/// <summary>A cell of a <see cref="CCSpriteGridNode"/> with its four corners: bl for bottom left, and so on.</summary>
public sealed class CCSpriteVertexes : NSObject
{
    public CCVertex bl { get; private set; } = new();
    public CCVertex br { get; private set; } = new();
    public CCVertex tr { get; private set; } = new();
    public CCVertex tl { get; private set; } = new();

    /// <summary>In drawing order.</summary>
    internal CCVertex[] Corners => [bl, tl, tr, br];

    /// <summary>Also copies the corners.</summary>
    public override object copy() => new CCSpriteVertexes
    {
        bl = (CCVertex)bl.copy(),
        br = (CCVertex)br.copy(),
        tr = (CCVertex)tr.copy(),
        tl = (CCVertex)tl.copy(),
    };
}
