namespace Game.Battle;

/// <summary>A box whose two shorter sides are half circles.</summary>
public sealed class CapsuleCollider2DShape
{
    public CapsuleCollider2DShape() { }

    /// <summary>A capsule that lies on its side if it is wider than high.</summary>
    public CapsuleCollider2DShape(Vector2 size, Vector2 offset = default)
    {
        this.size = size;
        this.offset = offset;
        horizontal = size.X > size.Y;
    }

    public bool horizontal { get; set; } = true;

    public Vector2 size { get; set; }

    public Vector2 offset { get; set; }
}
