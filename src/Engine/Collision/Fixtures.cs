/*
 * Turns a collider's outline, circle or chain into solver fixtures and keeps them on the right
 * solver body with matching layer filters. MoveTo has to come first: it chooses the home body and
 * the masks that AddPart relies on, and when it returns true the old parts are gone and the caller
 * must call a Set method again. The Set methods replace the earlier parts, except where a polygon
 * can be reshaped in place. Trigger flag and material are stored as well as passed on, so they
 * reach both present and later parts.
 */
using System.Numerics;
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Dynamics;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

namespace Engine.Collision;

/// <summary>One collider as the solver has it: usually one convex shape, several for a hollow outline.</summary>
internal sealed class Fixtures(Collider collider)
{
    /// <summary>The solver keeps room for so many corners and writes past it if there are more.</summary>
    private const int MostCorners = 8;

    private readonly List<Fixture> parts = [];
    /// <summary>
    /// Null for a collider on the ground; SetPolygon then rebuilds the part, having no Body to mark
    /// for placing.
    /// </summary>
    private Body? body;
    private nkast.Aether.Physics2D.Dynamics.Body? home;
    private int layer = -1;
    private int touching;
    private bool isTrigger;
    private ColliderMaterial material;

    public bool IsTrigger
    {
        get => isTrigger;
        set
        {
            isTrigger = value;
            foreach (var part in parts)
                part.IsSensor = value;
        }
    }

    public ColliderMaterial Material
    {
        get => material;
        set
        {
            material = value;
            foreach (var part in parts)
                (part.Friction, part.Restitution) = (value.Friction, value.Bounciness);
        }
    }

    /// <summary>True when the shape must be handed in anew.</summary>
    public bool MoveTo(Body? newBody, int newLayer)
    {
        var newHome = newBody == null ? Physics.Ground : newBody.Solver;
        var newTouching = Physics.LayersTouchedBy(newLayer);
        // The mask is compared too, so a change of the layer rules alone also forces new shapes.
        if (newHome == home && newLayer == layer && newTouching == touching)
            return false;

        // New shapes rather than new filters on the old ones: the solver notices those a step late.
        Clear();
        (body, home, layer, touching) = (newBody, newHome, newLayer, newTouching);
        return true;
    }

    public void Clear()
    {
        foreach (var part in parts)
        {
            if (part.Body.World != null) // otherwise the whole body is gone already
                part.Body.Remove(part);
        }

        parts.Clear();
        // Without a home the next MoveTo sees a difference even for the same body and layer, and
        // asks for the shapes again.
        home = null;
    }

    /// <param name="corners">Gets changed.</param>
    public void SetPolygon(Span<Vector2> corners)
    {
        corners = Outline.Clean(corners);
        if (corners.Length > MostCorners || !Outline.IsConvex(corners))
        {
            SetHollow(corners);
            return;
        }

        // Boxes that follow a figure are written twenty times a second: then the shape stays and only its corners change.
        if (corners.Length > 0 && body != null && parts is [{ Shape: PolygonShape shape }] && shape.Vertices.Count == corners.Length)
        {
            for (var i = 0; i < corners.Length; i++)
            {
                // Clean left the corners counter-clockwise, so a side turned clockwise points
                // outwards: the bottom side (2, 0) gives (0, -2), normalized (0, -1). Clean also
                // dropped repeated corners, so no side has zero length to divide by.
                var side = corners[(i + 1) % corners.Length] - corners[i];
                var normal = Vector2.Normalize(new Vector2(side.Y, -side.X));
                shape.Vertices[i] = new SolverVector(corners[i].X, corners[i].Y);
                shape.Normals[i] = new SolverVector(normal.X, normal.Y);
            }

            body.NeedsPlacing = true;
            return;
        }

        // An outline without area comes back empty from Clean and passes as convex, so here it
        // only loses its old parts.
        RemoveParts();
        if (corners.Length > 0)
            AddPart(new PolygonShape(ToVertices(corners), 0));
    }

    public void SetCircle(Vector2 center, float radius)
    {
        RemoveParts();
        if (radius > 0)
            AddPart(new CircleShape(radius, 0) { Position = new SolverVector(center.X, center.Y) });
    }

    public void SetChain(ReadOnlySpan<Vector2> points)
    {
        RemoveParts();
        // The loop closes itself, so the repeated end point is cut off: A, B, C, A becomes a
        // closed A, B, C. A, B, A is too short for a loop and stays an open chain.
        var closed = points.Length > 3 && points[0] == points[^1];
        if (points.Length > 1)
            AddPart(new ChainShape(ToVertices(closed ? points[..^1] : points), closed));
    }

    /// <summary>Where a line first meets the shape, as a share of its length.</summary>
    public bool Cast(Vector2 from, Vector2 to, out float share, out Vector2 normal)
    {
        share = float.MaxValue;
        normal = default;
        var ray = new RayCastInput { Point1 = new SolverVector(from.X, from.Y), Point2 = new SolverVector(to.X, to.Y), MaxFraction = 1 };
        foreach (var part in parts)
        {
            // A chain has one child per edge, and the ray tests a single child at a time.
            for (var i = 0; i < part.Shape.ChildCount; i++)
            {
                if (!part.RayCast(out var hit, ref ray, i) || hit.Fraction >= share)
                    continue;

                share = hit.Fraction;
                normal = new Vector2(hit.Normal.X, hit.Normal.Y);
            }
        }

        // Without a hit the share is still float.MaxValue, so this is false.
        return share <= 1;
    }

    /// <summary>
    /// A polygon shape must be convex, so the outline is cut into convex pieces, each becoming a
    /// part of its own.
    /// </summary>
    private void SetHollow(ReadOnlySpan<Vector2> corners)
    {
        RemoveParts();
        foreach (var piece in Triangulate.ConvexPartition(ToVertices(corners), TriangulationAlgorithm.Earclip))
            AddPart(new PolygonShape(piece, 0));
    }

    /// <summary>
    /// Unlike Clear, this keeps home and filters, because the Set methods add new parts right
    /// afterwards.
    /// </summary>
    private void RemoveParts()
    {
        foreach (var part in parts)
            part.Body.Remove(part);
        parts.Clear();
    }

    private void AddPart(Shape shape)
    {
        // Contacts.Note casts the Tag of touching fixtures back to Collider, so it must hold the
        // collider itself.
        var part = new Fixture(shape)
        {
            Tag = collider,
            IsSensor = isTrigger,
            Friction = material.Friction,
            Restitution = material.Bounciness,
        };
        home!.Add(part);
        // The layer is a number and becomes one bit, 1 << 3 = 8 for layer 3; touching is a mask
        // already.
        part.CollisionCategories = (Category)(1 << layer);
        part.CollidesWith = (Category)touching;
        parts.Add(part);
    }

    private static Vertices ToVertices(ReadOnlySpan<Vector2> points)
    {
        var vertices = new Vertices(points.Length);
        foreach (var point in points)
            vertices.Add(new SolverVector(point.X, point.Y));
        return vertices;
    }
}
