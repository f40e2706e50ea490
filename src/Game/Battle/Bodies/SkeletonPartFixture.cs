using Engine.Collision;

namespace Game.Battle;

/// <summary>One hit box of a figure: a collider while the animation shows it.</summary>
public sealed class SkeletonPartFixture(
    Unit unit, UnitNode unitNode, SkeletonAnimation sa, Slot slot, string bodyUserData, bool continuous)
{
    /// <summary>Twenty times a second is enough for boxes, and a fourth of the work.</summary>
    private const float RefreshInterval = 0.05f;

    private static readonly PolygonCollider2DShape Unshaped = new(0, 0);

    private float _currentDelay = RefreshInterval;

    public UnitNode unitNode { get; set; } = unitNode;

    /// <summary>Kept while the box is hidden: blows show theirs again and again.</summary>
    public PolygonCollider? collider { get; private set; }

    /// <summary>The box is shown.</summary>
    public bool colliderExist { get; private set; }

    public string? forceBodyUserData { get; set; }

    /// <summary>The middle of the box, on the unit.</summary>
    public Vector2 center { get; private set; }

    public void updateFixture(float dt)
    {
        if (!slot.HasBox)
        {
            colliderExist = false;
            if (collider != null)
                collider.Enabled = false;
            _currentDelay = RefreshInterval; // once it is shown it strikes at once
            return;
        }

        _currentDelay += dt;
        if (_currentDelay < RefreshInterval)
            return;

        _currentDelay = 0;
        if (!continuous)
            deleteFixture();
        if (colliderExist && collider.IsAlive())
            updateFixtureTransform();
        else
            createFixture(forceBodyUserData ?? bodyUserData);
    }

    public void createFixture(string userData)
    {
        if (!collider.IsAlive() || unit.getColliderName(collider) != userData)
        {
            deleteFixture();
            collider = unit.createFixture(Unshaped, userData, unitNode.go);
        }

        colliderExist = true;
        updateFixtureTransform();
    }

    public void deleteFixture()
    {
        colliderExist = false;
        if (collider == null)
            return;

        unit.deleteFixture(collider);
        collider.Owner.Remove(collider);
        collider = null;
    }

    public void updateFixtureTransform() => setColliderPointsLocal(collider!);

    public void setColliderPointsLocal(PolygonCollider collider)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        slot.TryGetCorners(corners);
        var sum = Vector2.Zero;
        foreach (ref var corner in corners)
        {
            corner = unitNode.convertToNodeSpace(sa.convertToWorldSpace(corner));
            sum += corner;
        }

        collider.SetPoints(corners);
        center = sum / 4;
        var scale = slot.Bone.Scale;
        collider.Enabled = !FloatConvert.isAbsZero(scale.X) && !FloatConvert.isAbsZero(scale.Y);
    }

    public void stop() => deleteFixture();
}
