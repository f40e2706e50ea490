using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// The unit's body in the physics world. Its colliders have names, which tell others what part of the unit they touch. The unit's
/// layer decides whom it can touch at all.
/// </summary>
public partial class Unit
{
    private UnitLayer _currentLayer;
    private BodyKind _bodyType = BodyKind.Static;
    private Body? _body;
    private ExtendList<Collider>? _appendcolliderTable;

    public Body? body
    {
        get => _body;
        protected set
        {
            _body = value;
            bodyExist = value != null;
        }
    }

    public bool bodyExist { get; private set; }

    public virtual BodyKind bodyType
    {
        get => _bodyType;
        set
        {
            _bodyType = value;
            if (body.IsAlive())
                body.Kind = value;
        }
    }

    /// <summary>The unit's colliders and their names.</summary>
    public Dictionary<Collider, string> colliderTable { get; private set; } = null!;

    /// <summary>The colliders that stay when the others are replaced.</summary>
    public ExtendList<Collider> appendcolliderTable => _appendcolliderTable ??= [];

    /// <summary>The layer on which the unit enters the field.</summary>
    public virtual UnitLayer originLayer => UnitLayer.ControlBody;

    /// <summary>
    /// The layer that decides whom the unit can touch at the moment. While the unit is hidden it touches nobody.
    /// </summary>
    public UnitLayer currentLayer
    {
        get => _currentLayer;
        set
        {
            _currentLayer = value;
            if (visible && nodeExist)
                node.layer = (int)value;
        }
    }

    public bool currentLayerDirty { get; private set; }

    public virtual float mass => UnitMass.Unit;

    public virtual int collisionDetectionMode2D => 1;

    public virtual bool freezeRotation => true;

    public virtual float gravityScale
    {
        get => body?.GravityScale ?? 0;
        set
        {
            if (body.IsAlive())
                body.GravityScale = value;
        }
    }

    /// <summary>Degrees per second.</summary>
    public float angularVelocity
    {
        get => body?.AngularVelocity ?? 0;
        set
        {
            if (!body.IsAlive())
                return;

            if (body.Kind != BodyKind.Static)
                body.FreezeRotation = FloatConvert.isAbsZero(value);
            body.AngularVelocity = value;
        }
    }

    public Vector2 centerOfMass
    {
        set
        {
            if (body.IsAlive())
                body.CenterOfMass = value;
        }
    }

    /// <summary>The colliders for the hit boxes of the unit's figure.</summary>
    public UnitSkeletonBody skeletonBody { get; private set; } = null!;

    public virtual bool needSkeletonBody => true;

    /// <summary>Whether the figure's hit boxes can only hit others, but not be hit.</summary>
    public virtual bool needSkeletonIgnoreBody => false;

    /// <summary>Whether the collider with that name is a sensor, which reports contacts but is not solid.</summary>
    public virtual bool sensor(string userData) => true;

    /// <summary>The name of one of the unit's colliders; null if it isn't, or is no longer, one of them.</summary>
    public string? getColliderName(Collider? collider) =>
        collider == null ? null : colliderTable.GetValueOrDefault(collider);

    protected virtual void createBody()
    {
        if (!bodyExist)
            body = createBody(node.go);
        updateLayer();
    }

    protected Body createBody(SceneObject go)
    {
        var made = go.Add<Body>();
        made.Kind = bodyType;
        made.FreezeRotation = freezeRotation;
        made.GravityScale = gravityScale;
        made.LinearDamping = 0;
        made.AngularDamping = 0;
        made.Mass = mass;
        made.Continuous = collisionDetectionMode2D == 1;
        return made;
    }

    protected virtual void deleteBody()
    {
        body?.Owner.Remove(body);
        body = null;
    }

    /// <param name="name">The name under which others know this part of the unit.</param>
    public virtual PolygonCollider createFixture(PolygonCollider2DShape shape, string name) => createFixture(shape, name, node.go);

    /// <param name="append">Whether the collider stays when the others are replaced.</param>
    public virtual PolygonCollider createFixture(PolygonCollider2DShape shape, string name, SceneObject go, bool append = false)
    {
        var made = AddCollider<PolygonCollider>(name, go, shape.offset, append);
        made.SetPoints(shape.points);
        return made;
    }

    public virtual CircleCollider createFixture(CircleCollider2DShape shape, string name) => createFixture(shape, name, node.go);

    public virtual CircleCollider createFixture(CircleCollider2DShape shape, string name, SceneObject go, bool append = false)
    {
        var made = AddCollider<CircleCollider>(name, go, shape.offset, append);
        made.Radius = shape.radius;
        return made;
    }

    public virtual EdgeCollider createFixture(EdgeCollider2DShape shape, string name) => createFixture(shape, name, node.go);

    public virtual EdgeCollider createFixture(EdgeCollider2DShape shape, string name, SceneObject go, bool append = false)
    {
        var made = AddCollider<EdgeCollider>(name, go, shape.offset, append);
        made.SetPoints(shape.points);
        return made;
    }

    public virtual CapsuleCollider createFixture(CapsuleCollider2DShape shape, string name) => createFixture(shape, name, node.go);

    public virtual CapsuleCollider createFixture(CapsuleCollider2DShape shape, string name, SceneObject go, bool append = false)
    {
        var made = AddCollider<CapsuleCollider>(name, go, shape.offset, append);
        made.Horizontal = shape.horizontal;
        made.Size = shape.size;
        return made;
    }

    /// <summary>Forgets a collider without destroying it. That is up to the caller.</summary>
    public virtual void deleteFixture(Collider collider)
    {
        colliderTable.Remove(collider);
        _appendcolliderTable?.Remove(collider);
    }

    /// <param name="deleteAll">If false, appended colliders stay, but lose their names.</param>
    public virtual void destroyAllFixtures(bool deleteAll = true)
    {
        foreach (var collider in colliderTable.Keys)
        {
            if (deleteAll || _appendcolliderTable?.Contains(collider) != true)
                collider.Owner.Remove(collider);
        }

        colliderTable.Clear();
        if (deleteAll)
            _appendcolliderTable?.Clear();
    }

    public virtual void forceDestroyAllFixtures()
    {
        destroyAllFixtures();
        _appendcolliderTable = null;
    }

    /// <summary>Turns the colliders with these names into sensors, or makes them solid.</summary>
    /// <param name="names">Null for all colliders.</param>
    public void updateFixturesSensor(bool sensor, ICollection<string>? names = null)
    {
        foreach (var (collider, name) in colliderTable)
        {
            if (names == null || names.Contains(name))
                collider.IsTrigger = sensor;
        }
    }

    /// <summary>Restores the result of <see cref="sensor"/> for each collider.</summary>
    public void resetFixturesSensor()
    {
        foreach (var (collider, name) in colliderTable)
            collider.IsTrigger = sensor(name);
    }

    public virtual void updateLayer()
    {
        if (currentLayerDirty)
        {
            _currentLayer = originLayer;
            currentLayerDirty = false;
        }

        if (nodeExist)
            node.layer = (int)(visible ? currentLayer : UnitLayer.ControlBody);
    }

    /// <param name="speed">Speed in radians per second.</param>
    public virtual void updateAngularVelocity(float speed) => angularVelocity = FloatConvert.toAngle(speed);

    public virtual void removeAngularVelocity() => updateAngularVelocity(0);

    public void startSkeletonBody()
    {
        if (needSkeletonBody && sa.IsAlive())
            skeletonBody.addGroup(sa);
    }

    public void stopSkeletonBody()
    {
        if (needSkeletonBody && sa != null)
            skeletonBody.removeGroup(sa);
    }

    private T AddCollider<T>(string name, SceneObject go, Vector2 offset, bool append) where T : Collider, new()
    {
        var made = go.Add<T>();
        made.IsTrigger = sensor(name);
        made.Offset = offset;
        colliderTable[made] = name;
        if (append)
            appendcolliderTable.Add(made);
        return made;
    }
}
