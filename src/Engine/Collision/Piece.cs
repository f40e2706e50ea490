using System.Numerics;

namespace Engine.Collision;

/// <summary>
/// A convex part of a collider: a polygon, one side of a wall, or a circle given by its middle and radius. Knows its position in
/// physics space and whether it touches another piece.
/// </summary>
internal sealed class Piece
{
    /// <summary>
    /// Thickness of an outline in units. The solver keeps solid colliders this far apart; because it counts here as well, a contact
    /// doesn't end when one of them becomes a trigger.
    /// </summary>
    private const float Skin = 0.01f;

    private readonly Vector2[] shape;
    private readonly Vector2[] corners;
    private readonly Vector2[] normals;
    private readonly float shapeRadius;
    private readonly bool hasArea;
    private float radius;

    /// <param name="shape">Corners on the collider, counter-clockwise; a single one is the middle of a circle.</param>
    public Piece(Collider owner, ReadOnlySpan<Vector2> shape, float radius = Skin)
    {
        Owner = owner;
        this.shape = shape.ToArray();
        corners = new Vector2[shape.Length];
        normals = new Vector2[shape.Length == 1 ? 0 : shape.Length];
        shapeRadius = radius;
        hasArea = shape.Length != 2;
    }

    public Collider Owner { get; }

    public ReadOnlySpan<Vector2> Shape => shape;

    /// <summary>True when the collider has a new shape and this piece no longer belongs to it.</summary>
    public bool IsOutdated { get; set; }

    /// <summary>Whether <see cref="Overlaps"/> compares it.</summary>
    public bool IsListed { get; set; }

    /// <summary>An object scaled to nothing touches nothing.</summary>
    public bool IsEmpty { get; private set; }

    public Vector2 Min { get; private set; }

    public Vector2 Max { get; private set; }

    /// <summary>Replaces the corners. Their number must stay the same.</summary>
    public void Reshape(ReadOnlySpan<Vector2> newShape) => newShape.CopyTo(shape);

    public void Place(in Matrix3x2 toSpace)
    {
        var size = MathF.Abs(toSpace.GetDeterminant());
        IsEmpty = hasArea && size < 1e-8f || !float.IsFinite(size + toSpace.M31 + toSpace.M32);
        if (IsEmpty)
            return;

        radius = normals.Length > 0 ? Skin : RadiusIn(toSpace);
        var mirrored = toSpace.GetDeterminant() < 0;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var i = 0; i < shape.Length; i++)
        {
            var corner = Vector2.Transform(shape[i], toSpace);
            corners[mirrored ? shape.Length - 1 - i : i] = corner; // still counter-clockwise
            min = Vector2.Min(min, corner);
            max = Vector2.Max(max, corner);
        }

        Min = min - new Vector2(radius);
        Max = max + new Vector2(radius);
        for (var i = 0; i < normals.Length; i++)
        {
            var side = corners[i + 1 == corners.Length ? 0 : i + 1] - corners[i];
            normals[i] = Vector2.Normalize(new Vector2(side.Y, -side.X));
        }
    }

    public bool Touches(Piece other) =>
        !IsBeyondASide(other) && !other.IsBeyondASide(this) && (normals.Length > 0 && other.normals.Length > 0 || !IsBeyondACorner(other));

    /// <summary>A circle stays a circle: on an object that is stretched in one direction it grows by the larger factor.</summary>
    public float RadiusIn(in Matrix3x2 matrix) =>
        shapeRadius * MathF.Max(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length());

    /// <summary>Where a line first crosses the outline, as a fraction of the line's length.</summary>
    public bool Cast(Vector2 from, Vector2 to, out float share, out Vector2 normal)
    {
        share = float.MaxValue;
        normal = default;
        if (IsEmpty)
            return false;

        var way = to - from;
        if (normals.Length == 0)
        {
            // The points of the line that are one radius away from the middle.
            var out0 = from - corners[0];
            var (a, b, c) = (way.LengthSquared(), Vector2.Dot(out0, way), out0.LengthSquared() - radius * radius);
            var root = MathF.Sqrt(b * b - a * c);
            share = c > 0 ? (-b - root) / a : (-b + root) / a;
            normal = Vector2.Normalize(out0 + way * share) * (c > 0 ? 1 : -1);
            return share is >= 0 and <= 1;
        }

        for (var i = 0; i < corners.Length; i++)
        {
            var side = corners[i + 1 == corners.Length ? 0 : i + 1] - corners[i];
            var across = Vector2.Dot(way, normals[i]);
            var at = Vector2.Dot(corners[i] - from, normals[i]) / across;
            if (!(at >= 0) || at > 1 || at >= share)
                continue;

            var along = Vector2.Dot(from + way * at - corners[i], side);
            if (along < 0 || along > side.LengthSquared())
                continue;

            share = at;
            normal = across < 0 ? normals[i] : -normals[i];
        }

        return share <= 1;
    }

    /// <summary>Whether the other piece lies entirely beyond one of this one's sides.</summary>
    private bool IsBeyondASide(Piece other)
    {
        for (var i = 0; i < normals.Length; i++)
        {
            var (normal, from) = (normals[i], corners[i]);
            var nearest = float.MaxValue;
            foreach (var corner in other.corners)
                nearest = MathF.Min(nearest, Vector2.Dot(corner - from, normal));
            if (nearest > radius + other.radius)
                return true;
        }

        return false;
    }

    /// <summary>For a circle against any piece: its middle may be near two sides and yet far from the corner between them.</summary>
    private bool IsBeyondACorner(Piece other)
    {
        var (circle, rest) = normals.Length == 0 ? (this, other) : (other, this);
        var middle = circle.corners[0];
        var nearest = rest.corners[0];
        foreach (var corner in rest.corners)
        {
            if (Vector2.DistanceSquared(corner, middle) < Vector2.DistanceSquared(nearest, middle))
                nearest = corner;
        }

        var axis = Vector2.Normalize(middle - nearest);
        if (!float.IsFinite(axis.X))
            return false; // right on the corner

        var farthest = float.MinValue;
        foreach (var corner in rest.corners)
            farthest = MathF.Max(farthest, Vector2.Dot(corner, axis));
        return Vector2.Dot(middle, axis) - farthest > radius + other.radius;
    }
}
