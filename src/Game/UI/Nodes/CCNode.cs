using Engine.Collision;

namespace Game.UI;

/// <summary>
/// A position on the battlefield with child nodes, and the base of all kinds of nodes. It is a component of its own scene object and
/// reads position, scale and rotation from there, so they are always up to date. Nodes are recycled: after getting
/// one, set its colour, layers, size, anchor and scale, which are still those of its last user.
/// </summary>
public partial class CCNode : Component, INode, INodeSetter
{
    private Vector2 _size;
    private Vector2 _anchorPoint;
    private Vector2 _velocity;
    private bool _velocityDirty;
    private bool _paused;
    private bool _removeOver;
    private string? _title;

    /// <summary>The offset of kinds whose picture does not lie on their scene object's position.</summary>
    public Vector2 pivotOffset { get; protected set; }

    /// <summary>Whether a removed node is destroyed instead of recycled.</summary>
    public bool destoryNow { get; set; }

    public SceneObject go => Owner;

    public Transform tf => Transform;

    public bool tfExist => !Destroyed;

    /// <summary>For any value of the owner, until the node is recycled.</summary>
    public object? userData { get; set; }

    /// <summary>Whether it keeps its position in the world when it gets a parent; otherwise the one relative to the parent.</summary>
    public bool setParentByStayWorldPosition { get; set; }

    /// <summary>The object layer for cameras and colliders, also for all descendants.</summary>
    public int layer
    {
        get => go.Layer;
        set
        {
            if (Destroyed)
            {
                Log.Error("CCNode.setLayer:this.go == null");
                return;
            }

            go.Layer = value;
            foreach (var child in _children.ToArray)
                child.layer = value;
        }
    }

    public virtual Vector2 xy
    {
        get => TransformGetter.getXY(tf) - pivotOffset;
        set
        {
            TransformSetter.setXY(tf, value.X + pivotOffset.X, value.Y + pivotOffset.Y);
            onPositionChangedInvoke();
        }
    }

    public float x
    {
        get => xy.X;
        set => xy = xy with { X = value };
    }

    public float y
    {
        get => xy.Y;
        set => xy = xy with { Y = value };
    }

    /// <summary>Sets both scales; returns that of the width.</summary>
    public virtual float scale
    {
        get => tf.LocalScale.X;
        set
        {
            TransformSetter.setScale(tf, value);
            ScaleChanged();
        }
    }

    /// <summary>A negative one mirrors the node.</summary>
    public virtual float scaleX
    {
        get => tf.LocalScale.X;
        set
        {
            TransformSetter.setScaleX(tf, value);
            ScaleChanged();
        }
    }

    public virtual float scaleY
    {
        get => tf.LocalScale.Y;
        set
        {
            TransformSetter.setScaleY(tf, value);
            ScaleChanged();
        }
    }

    float INodeSetter.ScaleX
    {
        set => TransformSetter.setScaleX(tf, value);
    }

    /// <summary>Always returned in (-180, 180].</summary>
    public virtual float rotation
    {
        get => tf.LocalRotation;
        set
        {
            TransformSetter.setRotation(tf, value);
            onRotationChangedInvoke();
        }
    }

    public virtual float radian
    {
        get => FloatConvert.toRadian(rotation);
        set => rotation = FloatConvert.toAngle(value);
    }

    /// <summary>The size of its content. Setting it moves nothing.</summary>
    public virtual Vector2 size
    {
        get => _size;
        set
        {
            if (IsSame(_size, value))
                return;

            _size = value;
            handleContentSizeChanged();
            onSizeChangedInvoke();
        }
    }

    public virtual float width
    {
        get => size.X;
        set => size = size with { X = value };
    }

    public virtual float height
    {
        get => size.Y;
        set => size = size with { Y = value };
    }

    /// <summary>The point of the content that lies on the node's position, as fractions of its size.</summary>
    public Vector2 anchorPoint
    {
        get => _anchorPoint;
        set
        {
            if (IsSame(_anchorPoint, value))
                return;

            _anchorPoint = value;
            handleAnchorPointChanged();
        }
    }

    public Rect boundingBox { get; protected set; }

    /// <summary>The physical body that moves the node, if it has one.</summary>
    public Body? attachBody { get; set; }

    public bool attachBodyExist => attachBody != null;

    /// <summary>Velocity of that body, in units per second in the parent's space.</summary>
    public virtual Vector2 velocity
    {
        get => _velocity;
        set
        {
            if (IsSame(_velocity, value))
                return;

            _velocity = value;
            _velocityDirty = true;
        }
    }

    /// <summary>Also true while one of its parents is paused.</summary>
    public bool paused
    {
        get => _paused || _parent is { paused: true };
        set => _paused = value;
    }

    /// <summary>Its name among its siblings.</summary>
    public string? title
    {
        get => _title;
        set
        {
            _title = value;
            titleHashCode = HashOf(value);
        }
    }

    public int titleHashCode { get; private set; }

    /// <summary>A node from the recycler's bin of that name, or a new one if there is no such bin.</summary>
    public static CCNode node(string name = "Node") => Spawn<CCNode>(name);

    /// <summary>A new node of any kind, on an object of that name.</summary>
    public static T node<T>(string name = "Node") where T : CCNode, new() => GameObjectCreate.create<T>(name);

    public virtual void initialize() { }

    public virtual void onEnable()
    {
        clearEvent();
        setParentByStayWorldPosition = false;
        _removeOver = false;
        userData = null;
    }

    public virtual void onDisable()
    {
        userData = null;
        setParentByStayWorldPosition = false;
        clearEvent();
    }

    public virtual void onDestroy()
    {
        _shaderObject?.stop();
        render = null;
    }

    // Overridden by kinds that depend on these values.
    public virtual void handleContentSizeChanged() { }

    public virtual void handleAnchorPointChanged() { }

    public virtual void handleScaleChanged() { }

    public Vector2 convertToNodeSpace(float x, float y) => tf.PointToLocal(new Vector2(x, y));

    public Vector2 convertToNodeSpace(Vector2 vector) => tf.PointToLocal(vector);

    public Vector2 convertToWorldSpace(float x, float y) => tf.PointToWorld(new Vector2(x, y));

    public Vector2 convertToWorldSpace(Vector2 vector) => tf.PointToWorld(vector);

    /// <summary>Converts a point of this node to the space of another.</summary>
    public Vector2 transformPoint(Vector2 pt, INode targetNode) => targetNode.convertToNodeSpace(convertToWorldSpace(pt));

    protected static T Spawn<T>(string name, string? rename = null) where T : CCNode, new() =>
        Recycler.Current?.HasBin(name) == true && GameObjectCreate.createByPrefab<T>(name, rename) is { } used
            ? used
            : GameObjectCreate.create<T>(rename ?? name);

    protected override void OnCreated() => initialize();

    protected override void OnEnabled() => onEnable();

    protected override void OnDisabled() => onDisable();

    protected override void OnDestroyed() => onDestroy();

    private static bool IsSame(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < 1e-10f;

    private static int HashOf(string? name) => name?.GetHashCode() ?? 0;

    private void ScaleChanged()
    {
        onScaleChangedInvoke();
        handleScaleChanged();
    }
}
