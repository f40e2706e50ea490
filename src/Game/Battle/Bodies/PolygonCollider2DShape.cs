namespace Game.Battle;

/// <summary>A filled polygon for a part of a unit, in the space of its node.</summary>
public sealed class PolygonCollider2DShape
{
    public PolygonCollider2DShape() { }

    /// <summary>A box, given by half its width and height.</summary>
    public PolygonCollider2DShape(float width, float height, Vector2 offset = default, float radian = 0) =>
        setShape(width, height, offset, radian);

    public Vector2 offset { get; set; }

    public Vector2[]? points { get; set; }

    public void setShape(float width, float height, Vector2 offset, float radian)
    {
        points = RigidHelper.getPoints(width, height, radian);
        this.offset = offset;
    }
}
