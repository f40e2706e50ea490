using System.Numerics;
using Engine.Scenes;
using nkast.Aether.Physics2D;
using Dynamics = nkast.Aether.Physics2D.Dynamics;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine.Collision;

/// <param name="Normal">Points to the side from which the ray came.</param>
public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance, Vector2 Normal);

/// <summary>
/// Finds touching colliders, keeps solid ones apart, and casts rays. There is no gravity. All positions and velocities of physics
/// are in the space of one object, see <see cref="Space"/>.
/// </summary>
public static class Physics
{
    private const int LayerCount = 32;

    private static readonly int[] TouchedLayers = new int[LayerCount];
    private static readonly List<Body> Bodies = [];
    private static readonly List<Collider> Colliders = [];

    static Physics() => Reset();

    /// <summary>
    /// The object in whose coordinates physics happens: the battle's root, which may shake without ending a contact. Null stands
    /// for the world.
    /// </summary>
    public static Transform? Space { get; set; }

    private static Transform? LivingSpace => Space is { Owner.Destroyed: false } ? Space : null;

    internal static Dynamics.World World { get; private set; } = null!;

    /// <summary>The body of all colliders that belong to no body of their own.</summary>
    internal static Dynamics.Body Ground { get; private set; } = null!;

    /// <summary>Bytes that the solver has allocated so far: the only garbage of a steady frame, which the benchmark shows apart.</summary>
    internal static long SolverBytes { get; private set; }

    /// <summary>Sets whether the colliders of two layers can touch. By default all can.</summary>
    public static void SetLayerCollision(int layer, int other, bool touch)
    {
        Set(layer, other);
        Set(other, layer);

        void Set(int of, int with) => TouchedLayers[of] = touch ? TouchedLayers[of] | 1 << with : TouchedLayers[of] & ~(1 << with);
    }

    public static bool LayersTouch(int layer, int other) => (TouchedLayers[layer] >> other & 1) != 0;

    /// <summary>The nearest collider on a ray, triggers included, at its current position.</summary>
    /// <param name="layers">Bit mask of the layers that count.</param>
    public static RayHit? Raycast(Vector2 origin, Vector2 direction, float distance, int layers)
    {
        if (direction == Vector2.Zero || !(distance > 0))
            return null;

        var end = origin + Vector2.Normalize(direction) * distance;
        RayHit? nearest = null;
        foreach (var collider in Colliders)
        {
            if ((layers >> collider.Owner.Layer & 1) == 0)
                continue;

            collider.Follow();
            foreach (var piece in collider.Pieces)
            {
                if (piece.Cast(origin, end, out var share, out var normal) && !(share * distance >= nearest?.Distance))
                    nearest = new RayHit(collider, Vector2.Lerp(origin, end, share), share * distance, normal);
            }
        }

        return nearest;
    }

    internal static int LayersTouchedBy(int layer) => TouchedLayers[layer];

    internal static void Add(Body body)
    {
        body.Index = Bodies.Count;
        Bodies.Add(body);
    }

    internal static void Remove(Body body)
    {
        Bodies[^1].Index = body.Index;
        Bodies[body.Index] = Bodies[^1];
        Bodies.RemoveAt(Bodies.Count - 1);
    }

    internal static void Add(Collider collider)
    {
        collider.Index = Colliders.Count;
        Colliders.Add(collider);
    }

    internal static void Remove(Collider collider)
    {
        Colliders[^1].Index = collider.Index;
        Colliders[collider.Index] = Colliders[^1];
        Colliders.RemoveAt(Colliders.Count - 1);
    }

    /// <summary>One physics step: read the transforms, move the bodies, find the contacts.</summary>
    internal static void Step()
    {
        foreach (var body in Bodies)
            body.Follow();
        foreach (var collider in Colliders)
            collider.FollowSolid();

        // Moving one more, empty body makes the solver look for new neighbours of all moved bodies once, instead of for each.
        Ground.SetTransform(SolverVector.Zero, 0);
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        World.Step(Time.FixedStep);
        SolverBytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
        foreach (var body in Bodies)
            body.Move();

        foreach (var collider in Colliders)
            collider.Follow();
        Contacts.BeginStep();
        Overlaps.Find();
        for (var contact = World.ContactList.Next; contact != World.ContactList; contact = contact.Next)
        {
            if (contact.IsTouching)
                Contacts.Note(contact);
        }

        Contacts.Tell();
    }

    internal static Matrix3x2 ToSpace(Transform transform)
    {
        if (LivingSpace is not { } space)
            return transform.ToWorld;

        if (transform.IsWithin(space))
            return transform.RelativeTo(space); // exact, wherever the space itself lies

        return Transform.TryInvert(space.ToWorld, out var toSpace) ? transform.ToWorld * toSpace : transform.ToWorld;
    }

    internal static void PutAt(Transform transform, Vector2 place)
    {
        if (transform.Parent is { } parent)
        {
            if (!Transform.TryInvert(ToSpace(parent), out var toParent))
                return; // below something scaled to nothing every place is the same: it keeps its own

            place = Vector2.Transform(place, toParent);
        }
        else if (LivingSpace is { } space)
        {
            place = space.PointToWorld(place);
        }

        transform.LocalPosition = new Vector3(place, transform.LocalPosition.Z);
    }

    internal static void Reset()
    {
        Settings.UseConvexHullPolygons = false; // outlines arrive clean
        World = new Dynamics.World(SolverVector.Zero);
        Ground = new Dynamics.Body();
        World.Add(Ground);
        Array.Fill(TouchedLayers, -1);
        Contacts.Forget();
        Overlaps.Forget();
        Space = null;
    }
}
