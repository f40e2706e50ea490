using System.Numerics;

namespace Engine.Collision;

/// <summary>Brings an outline into the form that the solver accepts.</summary>
internal static class Outline
{
    private const float SamePlace = 1e-5f;
    private const float NoArea = 1e-6f;

    /// <summary>
    /// Drops repeated corners and makes the outline counter-clockwise, in place. Returns nothing for an outline without area.
    /// </summary>
    public static Span<Vector2> Clean(Span<Vector2> corners)
    {
        var count = 0;
        foreach (var corner in corners)
        {
            if (!float.IsFinite(corner.X + corner.Y))
                return [];

            if (count == 0 || !Same(corner, corners[count - 1]))
                corners[count++] = corner;
        }

        while (count > 1 && Same(corners[0], corners[count - 1]))
            count--;

        corners = corners[..count];
        var area = Area(corners);
        if (MathF.Abs(area) < NoArea)
            return [];

        if (area < 0)
            corners.Reverse();
        return corners;
    }

    /// <summary>Expects a clean outline.</summary>
    public static bool IsConvex(ReadOnlySpan<Vector2> corners)
    {
        var turned = 0f;
        for (var i = 0; i < corners.Length; i++)
        {
            var into = corners[(i + 1) % corners.Length] - corners[i];
            var from = corners[(i + 2) % corners.Length] - corners[(i + 1) % corners.Length];
            var turn = MathF.Atan2(Cross(into, from), Vector2.Dot(into, from));
            if (turn < -1e-4f)
                return false;

            turned += turn;
        }

        return turned < MathF.Tau * 1.5f; // a star turns only left, too, but more than once round
    }

    private static float Area(ReadOnlySpan<Vector2> corners)
    {
        var twice = 0f;
        for (var i = 2; i < corners.Length; i++)
            twice += Cross(corners[i - 1] - corners[0], corners[i] - corners[0]);
        return twice / 2;
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    private static bool Same(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < SamePlace * SamePlace;
}
