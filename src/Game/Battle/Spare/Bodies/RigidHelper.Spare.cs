/*
 * Gives a polygon collider its points and its offset.
 */
using Engine.Collision;

namespace Game.Battle;

partial class RigidHelper
{
    public static void setPath(PolygonCollider collider, float width, float height) =>
        setPath(collider, width, height, Vector2.Zero);

    /// <summary>
    /// The radian goes into the points only, so the offset is not turned with them.
    /// </summary>
    public static void setPath(PolygonCollider collider, float width, float height, Vector2 offset, float radian = 0)
    {
        collider.SetPoints(getPoints(width, height, radian));
        collider.Offset = offset;
    }
}
