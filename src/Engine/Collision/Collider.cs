using System.Numerics;
using Engine.Scenes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

namespace Engine.Collision;

/// <summary>Friction (0: slides freely) and bounciness (0: does not bounce) of a solid collider.</summary>
public readonly record struct ColliderMaterial(float Friction, float Bounciness);

/// <summary>
/// A shape that can touch others. It belongs to the nearest <see cref="Collision.Body"/> at or above its object and counts
/// as a fixed part of the world without one. What it may touch depends on the layer of its own object,
/// see <see cref="Physics.SetLayerCollision"/>.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>The solver has room for this many corners and writes past its memory if there are more.</summary>
    private const int MostCorners = 8;

    private static uint made;

    private readonly List<Piece> pieces = [];
    private readonly SolidParts solid;
    private Matrix3x2 placed;
    private bool needsPlacing = true;
    private bool isTrigger;
    private ColliderMaterial material;
    private Body? body;

    private protected Collider() => solid = new SolidParts(this);

    /// <summary>A trigger lets everything pass and only reports contacts. Changing this neither begins nor ends a contact.</summary>
    public bool IsTrigger
    {
        get => isTrigger;
        set
        {
            isTrigger = value;
            if (value)
                solid.Clear();
        }
    }

    public ColliderMaterial Material
    {
        get => material;
        set
        {
            material = value;
            solid.Clear(); // the next step hands it in anew
        }
    }

    /// <summary>Position of the shape's origin on the object.</summary>
    public Vector2 Offset { get; set; }

    public Body? Body
    {
        get
        {
            for (var at = Transform; at != null; at = at.Parent)
            {
                if (at.Owner.Body is { } found)
                    return found;
            }

            return null;
        }
    }

    /// <summary>Counts all colliders since the program began. Contacts are reported in this order.</summary>
    internal uint Number { get; } = ++made;

    internal int Index { get; set; } = -1;

    internal List<Piece> Pieces => pieces;

    protected override void OnEnabled()
    {
        Physics.Add(this);
        foreach (var piece in pieces)
            Overlaps.Add(piece);
    }

    protected override void OnDisabled()
    {
        Physics.Remove(this);
        solid.Clear();
    }

    internal void FollowSolid()
    {
        if (!isTrigger)
            solid.Follow();
    }

    /// <summary>Moves the shape to where the object is now. Called for each collider in every step, so it must be cheap.</summary>
    internal void Follow()
    {
        body = Body;
        var toSpace = WithOffset(Physics.ToSpace(Transform));
        if (!needsPlacing && toSpace == placed)
            return;

        placed = toSpace;
        needsPlacing = false;
        foreach (var piece in pieces)
            piece.Place(toSpace);
    }

    internal Matrix3x2 ToBody(Body? of) =>
        WithOffset(of == null ? Physics.ToSpace(Transform) : Transform.RelativeTo(of.Transform) * of.Shape);

    /// <summary>Whether a contact is possible, layers aside. Contacts between two solid colliders come from the solver.</summary>
    internal bool MayTouch(Collider other) =>
        (isTrigger || other.isTrigger) && body != other.body && (body?.Kind == BodyKind.Dynamic || other.body?.Kind == BodyKind.Dynamic);

    /// <param name="corners">The outline; changed in place.</param>
    private protected void SetPolygon(Span<Vector2> corners)
    {
        corners = Outline.Clean(corners);
        if (pieces.Count == 1 && pieces[0].Shape.Length == corners.Length && Outline.IsConvex(corners))
        {
            pieces[0].Reshape(corners); // the boxes that follow a figure are written twenty times a second
            Reshaped();
            return;
        }

        DropPieces();
        if (corners.Length <= MostCorners && Outline.IsConvex(corners))
        {
            AddPiece(corners);
            return;
        }

        var outline = new Vertices(corners.Length);
        foreach (var corner in corners)
            outline.Add(new SolverVector(corner.X, corner.Y));
        foreach (var part in Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Earclip))
            AddPiece(Outline.Clean(part.Select(corner => new Vector2(corner.X, corner.Y)).ToArray()));
    }

    private protected void SetCircle(float radius)
    {
        DropPieces();
        if (radius > 0)
            AddPiece([Vector2.Zero], radius);
    }

    private protected void SetWalls(ReadOnlySpan<Vector2> points)
    {
        DropPieces();
        for (var i = 1; i < points.Length; i++)
        {
            if (points[i] != points[i - 1])
                AddPiece([points[i - 1], points[i]]);
        }
    }

    private void DropPieces()
    {
        foreach (var piece in pieces)
            piece.IsOutdated = true;
        pieces.Clear();
        Reshaped();
    }

    private void AddPiece(ReadOnlySpan<Vector2> shape, float? radius = null)
    {
        if (shape.Length == 0)
            return;

        var piece = radius == null ? new Piece(this, shape) : new Piece(this, shape, radius.Value);
        pieces.Add(piece);
        if (IsWorking)
            Overlaps.Add(piece);
    }

    private void Reshaped()
    {
        needsPlacing = true;
        solid.Clear();
    }

    private Matrix3x2 WithOffset(Matrix3x2 matrix)
    {
        if (Offset != Vector2.Zero)
            matrix.Translation = Vector2.Transform(Offset, matrix);
        return matrix;
    }
}
