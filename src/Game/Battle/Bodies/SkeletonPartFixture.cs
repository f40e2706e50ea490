using Engine.Collision;

namespace Game.Battle;

/// <summary>One hit box of a figure. It is a collider while the animation shows the box.</summary>
public sealed class SkeletonPartFixture(
    Unit unit, UnitNode unitNode, SkeletonAnimation sa, Slot slot, string bodyUserData, bool continuous)
{
    /// <summary>
    /// Seconds between two updates of the collider. 20 a second are enough for hit boxes, and a quarter of the work.
    /// </summary>
    private const float RefreshInterval = 0.05f;

    private static readonly PolygonCollider2DShape Unshaped = new(0, 0);

    private float _currentDelay = RefreshInterval;

    public UnitNode unitNode { get; set; } = unitNode;

    /// <summary>
    /// The collider. It is kept while the box is hidden, because attack animations show theirs again and again.
    /// </summary>
    public PolygonCollider? collider { get; private set; }

    /// <summary>Whether the animation shows the box.</summary>
    public bool colliderExist { get; private set; }

    public string? forceBodyUserData { get; set; }

    /// <summary>The middle of the box, in the unit's space.</summary>
    public Vector2 center { get; private set; }

    public void updateFixture(float dt)
    {
        if (!slot.HasBox)
        {
            colliderExist = false;
            collider?.Enabled = false;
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
        var shift = sa == unit.sa ? unit.FigureShift : Vector2.Zero;
        foreach (ref var corner in corners)
        {
            corner = unitNode.convertToNodeSpace(sa.convertToWorldSpace(corner)) - shift;
            sum += corner;
        }

        collider.SetPoints(corners);
        center = sum / 4;
        var scale = slot.Bone.Scale;
        collider.Enabled = !FloatConvert.isAbsZero(scale.X) && !FloatConvert.isAbsZero(scale.Y);
    }

    public void stop() => deleteFixture();
}
