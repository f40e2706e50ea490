namespace Game.UI;

/// <summary>A cell of a <see cref="CCSpriteGridNode"/> by its four corners, named after their first letters.</summary>
public sealed class CCSpriteVertexes : NSObject
{
    public CCVertex bl { get; private set; } = new();
    public CCVertex br { get; private set; } = new();
    public CCVertex tr { get; private set; } = new();
    public CCVertex tl { get; private set; } = new();

    /// <summary>In the order in which they are drawn.</summary>
    internal CCVertex[] Corners => [bl, tl, tr, br];

    /// <summary>With corners of its own.</summary>
    public override object copy() => new CCSpriteVertexes
    {
        bl = (CCVertex)bl.copy(),
        br = (CCVertex)br.copy(),
        tr = (CCVertex)tr.copy(),
        tl = (CCVertex)tl.copy(),
    };
}
