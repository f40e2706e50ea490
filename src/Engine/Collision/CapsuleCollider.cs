using System.Numerics;

namespace Engine.Collision;

/// <summary>A box whose two shorter sides are half circles.</summary>
public sealed class CapsuleCollider : Collider
{
    private Vector2 size;
    private bool horizontal;

    public Vector2 Size
    {
        get => size;
        set
        {
            if (size == value)
                return;

            size = value;
            Build();
        }
    }

    /// <summary>The capsule lies on its side instead of standing upright.</summary>
    public bool Horizontal
    {
        get => horizontal;
        set
        {
            if (horizontal == value)
                return;

            horizontal = value;
            Build();
        }
    }

    private void Build()
    {
        // Four corners for each half circle, as wide and as high as the capsule: between them the outline bulges by
        // less than a tenth of the radius, and the whole is one convex shape.
        const float nearCorner = 0.41421356f; // tangent of 22.5 degrees
        var half = Vector2.Abs(size) / 2;
        var radius = horizontal ? half.Y : half.X;
        var reach = MathF.Max(0, (horizontal ? half.X : half.Y) - radius);
        Span<Vector2> corners =
        [
            new(radius, -reach - radius * nearCorner), new(radius, reach + radius * nearCorner),
            new(radius * nearCorner, reach + radius), new(-radius * nearCorner, reach + radius),
            new(-radius, reach + radius * nearCorner), new(-radius, -reach - radius * nearCorner),
            new(-radius * nearCorner, -reach - radius), new(radius * nearCorner, -reach - radius),
        ];
        if (horizontal)
        {
            foreach (ref var corner in corners)
                corner = new Vector2(corner.Y, corner.X);
        }

        SetPolygon(corners);
    }
}
