/*
 * Describes a circle by radius and offset, both zero unless given.
 */
namespace Game.Battle;

public sealed class CircleCollider2DShape(float radius = 0, Vector2 offset = default)
{
    public float radius { get; set; } = radius;

    public Vector2 offset { get; set; } = offset;
}
