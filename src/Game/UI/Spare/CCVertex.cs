namespace Game.UI;

/// <summary>A corner of a cell of a <see cref="CCSpriteGridNode"/>.</summary>
public sealed class CCVertex : NSObject
{
    public Vector4 position;
    public Vector2 texCoord1;

    /// <summary>Stored, but not used for drawing.</summary>
    public Vector2 texCoord2;

    public Color color = Color.Clear;
}
