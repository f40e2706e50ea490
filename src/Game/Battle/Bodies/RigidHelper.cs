namespace Game.Battle;

/// <summary>Corner points of boxes, for colliders. Boxes are given by half their width and height.</summary>
public static partial class RigidHelper
{
    /// <param name="cycle">Whether to repeat the first corner at the end, which closes a line of walls.</param>
    public static Vector2[] getPoints(float width, float height, float radian = 0, bool cycle = false)
    {
        var points = new Vector2[cycle ? 5 : 4];
        points[0] = new Vector2(-width, -height);
        points[1] = new Vector2(width, -height);
        points[2] = new Vector2(width, height);
        points[3] = new Vector2(-width, height);
        if (cycle)
            points[4] = points[0];
        if (radian == 0)
            return points;

        var turn = Matrix3x2.CreateRotation(radian);
        foreach (ref var point in points.AsSpan())
            point = Vector2.Transform(point, turn);
        return points;
    }
}
