using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

namespace Engine.Collision;

/// <summary>A solid collider's counterpart in the solver, which keeps solid colliders apart. Triggers have none.</summary>
internal sealed class SolidParts(Collider collider)
{
    private readonly List<Fixture> parts = [];
    private nkast.Aether.Physics2D.Dynamics.Body? home;
    private Matrix3x2 fitted;
    private int layer;
    private int touching;

    /// <summary>Brings the solver up to date; does nothing when nothing changed.</summary>
    public void Follow()
    {
        var body = collider.Body;
        var newHome = body == null ? Physics.Ground : body.EnterSolver();
        var toBody = collider.ToBody(body);
        var newLayer = collider.Owner.Layer;
        var newTouching = Physics.LayersTouchedBy(newLayer);
        if (newHome == home && newLayer == layer && newTouching == touching && (toBody == fitted || LooksTheSameIn(toBody)))
        {
            fitted = toBody;
            return;
        }

        Clear();
        (home, fitted, layer, touching) = (newHome, toBody, newLayer, newTouching);
        if (!(MathF.Abs(toBody.GetDeterminant()) >= 1e-8f) || !float.IsFinite(toBody.M31 + toBody.M32))
            return; // scaled to nothing, or no numbers at all

        foreach (var piece in collider.Pieces)
            Add(piece);
    }

    public void Clear()
    {
        foreach (var part in parts)
        {
            if (part.Body.World != null) // otherwise the whole body is gone already
                part.Body.Remove(part);
            part.Tag = null; // the solver may keep the part for long, and with it everything that knows the collider
        }

        parts.Clear();
        home = null;
    }

    /// <summary>Fighters turn round all the time, and most of their shapes are symmetric: then the solver needs no new shape.</summary>
    private bool LooksTheSameIn(in Matrix3x2 toBody)
    {
        if (Matrix3x2.CreateScale(-1, 1) * fitted != toBody || collider.Pieces is not [var piece])
            return false;

        foreach (var corner in piece.Shape)
        {
            if (!piece.Shape.Contains(corner with { X = -corner.X }))
                return false;
        }

        return true;
    }

    private void Add(Piece piece)
    {
        var corners = new Vertices(piece.Shape.Length);
        foreach (var corner in piece.Shape)
        {
            var fit = Vector2.Transform(corner, fitted);
            corners.Add(new SolverVector(fit.X, fit.Y));
        }

        if (fitted.GetDeterminant() < 0)
            corners.Reverse();
        var part = new Fixture(corners.Count switch
        {
            1 => new CircleShape(piece.RadiusIn(fitted), 0) { Position = corners[0] },
            2 => new EdgeShape(corners[0], corners[1]),
            _ => new PolygonShape(corners, 0),
        })
        {
            Tag = collider,
            Friction = collider.Material.Friction,
            Restitution = collider.Material.Bounciness,
        };
        home!.Add(part);
        part.CollisionCategories = (Category)(1 << layer);
        part.CollidesWith = (Category)touching;
        parts.Add(part);
    }
}
