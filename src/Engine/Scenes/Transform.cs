using System.Numerics;

namespace Engine.Scenes;

/// <summary>
/// Position, scale and rotation of a scene object relative to its parent. y points up, angles are degrees counter-clockwise.
/// Depth is stored without an effect: everything happens in x and y.
/// </summary>
public sealed class Transform
{
    private readonly List<Transform> children = [];
    private Transform? parent;
    private int indexInParent;
    private Vector3 localPosition;
    private Vector3 localScale = Vector3.One;
    private float localRotation;
    private Matrix3x2 toParent = Matrix3x2.Identity;
    private Matrix3x2 toWorld = Matrix3x2.Identity;
    private bool stale;

    internal Transform(SceneObject owner) => Owner = owner;

    public SceneObject Owner { get; }

    public int ChildCount => children.Count;

    public Transform? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;

            localPosition = value;
            Rebuild();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;

            localScale = value;
            Rebuild();
        }
    }

    /// <summary>Always returned in (-180, 180].</summary>
    public float LocalRotation
    {
        get => localRotation;
        set
        {
            value = Wrap(value);
            if (localRotation == value)
                return;

            localRotation = value;
            Rebuild();
        }
    }

    /// <summary>The position in the world. Writing keeps the depth.</summary>
    public Vector2 Position
    {
        get => ToWorld.Translation;
        set
        {
            var local = parent?.PointToLocal(value) ?? value;
            LocalPosition = new Vector3(local, localPosition.Z);
        }
    }

    /// <summary>The rotation in the world; below a mirrored parent it runs the other way.</summary>
    public float Rotation
    {
        get => parent == null ? localRotation : Wrap(parent.Rotation + (parent.Mirrored ? -localRotation : localRotation));
        set => LocalRotation = parent == null ? value : (value - parent.Rotation) * (parent.Mirrored ? -1 : 1);
    }

    public Matrix3x2 ToWorld
    {
        get
        {
            if (!stale)
                return toWorld;

            toWorld = parent == null ? toParent : toParent * parent.ToWorld;
            stale = false;
            return toWorld;
        }
    }

    private bool Mirrored => ToWorld.GetDeterminant() < 0;

    public Transform GetChild(int index) => children[index];

    public Vector2 PointToWorld(Vector2 point) => Vector2.Transform(point, ToWorld);

    /// <summary>(0, 0) while the object is scaled to nothing.</summary>
    public Vector2 PointToLocal(Vector2 point) => TryInvert(ToWorld, out var toLocal) ? Vector2.Transform(point, toLocal) : Vector2.Zero;

    public Vector2 DirectionToWorld(Vector2 direction) => Vector2.TransformNormal(direction, ToWorld);

    /// <param name="newParent">Null moves the object to the top of its scene.</param>
    /// <param name="keepWorld">Keeps position, rotation and scale in the world; otherwise the local values stay.</param>
    public void SetParent(Transform? newParent, bool keepWorld = false)
    {
        if (newParent == parent || Owner.Destroyed)
            return;

        if (newParent != null && (newParent.Owner.Destroyed || newParent.IsWithin(this)))
        {
            Log.Error($"'{Owner.Name}' can't be put under '{newParent.Owner.Name}': it is destroyed or lies below it");
            return;
        }

        var (position, rotation, size) = keepWorld ? (Position, Rotation, WorldScale) : default;
        Leave();
        parent = newParent;
        if (newParent != null)
        {
            indexInParent = newParent.children.Count;
            newParent.children.Add(this);
        }

        MarkStale();
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            var around = newParent?.WorldScale ?? Vector2.One;
            LocalScale = new Vector3(Share(size.X, around.X), Share(size.Y, around.Y), localScale.Z);
        }

        Owner.ParentChanged();

        static float Share(float whole, float part) => part == 0 ? 0 : whole / part;
    }

    /// <summary>Product of all scales from the top down, ignoring rotations in between.</summary>
    public Vector2 WorldScale
    {
        get
        {
            var own = new Vector2(localScale.X, localScale.Y);
            return parent == null ? own : own * parent.WorldScale;
        }
    }

    /// <summary>False for a matrix that scales to nothing, or so small that its inverse has no finite numbers.</summary>
    internal static bool TryInvert(Matrix3x2 matrix, out Matrix3x2 inverse) =>
        Matrix3x2.Invert(matrix, out inverse)
            && float.IsFinite(inverse.M11 + inverse.M12 + inverse.M21 + inverse.M22 + inverse.M31 + inverse.M32);

    /// <summary>
    /// The matrix from this object's coordinates to those of an object above it. Unlike the way through the world, it has no rounding
    /// errors when the upper one moves.
    /// </summary>
    internal Matrix3x2 RelativeTo(Transform above)
    {
        if (this == above)
            return Matrix3x2.Identity;

        var matrix = toParent;
        for (var at = parent; at != null && at != above; at = at.parent)
            matrix *= at.toParent;
        return matrix;
    }

    internal bool IsWithin(Transform other)
    {
        for (var at = this; at != null; at = at.parent)
        {
            if (at == other)
                return true;
        }

        return false;
    }

    /// <summary>Removes the object from its parent's list, at destruction and before it gets another parent.</summary>
    internal void Leave()
    {
        if (parent == null)
            return;

        var siblings = parent.children;
        var last = siblings[^1];
        siblings[indexInParent] = last; // the order of children plays no part, so the last one fills the gap
        last.indexInParent = indexInParent;
        siblings.RemoveAt(siblings.Count - 1);
        parent = null;
    }

    private void Rebuild()
    {
        var (sin, cos) = localRotation == 0 ? (0, 1) : MathF.SinCos(localRotation * (MathF.PI / 180));
        toParent = new Matrix3x2(
            localScale.X * cos, localScale.X * sin,
            -localScale.Y * sin, localScale.Y * cos,
            localPosition.X, localPosition.Y);
        MarkStale();
    }

    private void MarkStale()
    {
        if (stale)
            return;

        stale = true;
        foreach (var child in children)
            child.MarkStale();
    }

    private static float Wrap(float degrees)
    {
        if (degrees is > -180 and <= 180)
            return degrees;

        if (!float.IsFinite(degrees))
            return 0;

        degrees = MathF.IEEERemainder(degrees, 360);
        return degrees <= -180 ? degrees + 360 : degrees;
    }
}
