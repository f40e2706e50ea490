namespace Game.Battle;

/// <summary>A line of walls around a part of a unit, in the space of its node.</summary>
public sealed class EdgeCollider2DShape
{
    public EdgeCollider2DShape() { }

    /// <summary>Walls around a box, given by half its width and height.</summary>
    public EdgeCollider2DShape(float width, float height, Vector2 offset = default, float radian = 0) =>
        setShape(width, height, offset, radian);

    public Vector2 offset { get; set; }

    public Vector2[]? points { get; set; }

    public void setShape(float width, float height, Vector2 offset, float radian)
    {
        points = RigidHelper.getPoints(width, height, radian, cycle: true);
        this.offset = offset;
    }
}
