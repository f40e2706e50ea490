namespace Game.Battle;

/// <summary>The hit boxes of one figure of a unit.</summary>
public sealed class SkeletonPartGroup(Unit unit, UnitNode unitNode, SkeletonAnimation sa)
{
    private readonly ExtendList<SkeletonPartFixture> _parts = [];
    private SkeletonPartGroupStatus _status;
    private UnitNode _unitNode = unitNode;
    private float _currentDelay;
    private Vector2 _center;

    public Unit unit { get; } = unit;

    public SkeletonAnimation sa { get; } = sa;

    public string name { get; init; } = "box";

    public bool continuous { get; init; } = true;

    public bool ignoreBody { get; init; }

    public float prepareTime { get; set; } = 0.5f;

    /// <summary>A name for all colliders, used instead of those that follow from the slots' names.</summary>
    public string? forceBodyUserData { get; private set; }

    public UnitNode unitNode
    {
        get => _unitNode;
        set
        {
            _unitNode = value;
            foreach (var part in _parts.Array)
                part.unitNode = value;
        }
    }

    public SkeletonPartGroupStatus status
    {
        get => _status;
        set
        {
            _status = value;
            _currentDelay = 0;
            if (value == SkeletonPartGroupStatus.Prepare)
            {
                createParts();
                if (_parts.Count > 0)
                    _status = SkeletonPartGroupStatus.Stay;
            }
            else if (value == SkeletonPartGroupStatus.Over)
            {
                deleteParts();
            }
        }
    }

    /// <summary>The name of the collider for a slot; null if the slot is no hit box.</summary>
    public static string? getBodyUserData(string baseName, string checkName, bool ignoreBody)
    {
        if (checkName == baseName && !ignoreBody)
            return Lowercase.Body;

        return checkName == "atkbox" && checkName.Contains(baseName) ? Lowercase.AttackBody : null;
    }

    public void update(float dt)
    {
        if (_status == SkeletonPartGroupStatus.Prepare)
        {
            _currentDelay += dt;
            if (_currentDelay >= prepareTime)
                status = SkeletonPartGroupStatus.Prepare;
        }

        foreach (var part in _parts.Array)
            part.updateFixture(dt);
        updateCenter();
    }

    /// <summary>Finds the figure's hit boxes, including hidden ones: an attack shows its box for a few frames only.</summary>
    public void createParts()
    {
        if (_parts.Count > 0)
            return;

        foreach (var slot in sa.state.Slots)
        {
            if (getBodyUserData(name, slot.Name, ignoreBody) is { } userData)
                _parts.Add(
                    new SkeletonPartFixture(unit, unitNode, sa, slot, userData, continuous) { forceBodyUserData = forceBodyUserData });
        }
    }

    public void deleteParts()
    {
        foreach (var part in _parts.Array)
            part.stop();
        _parts.Clear();
    }

    public void updateUserBody(string? userData)
    {
        forceBodyUserData = userData;
        foreach (var part in _parts.Array)
            part.forceBodyUserData = userData;
    }

    public Vector2 getCenter() => _center;

    public void stop() => status = SkeletonPartGroupStatus.Over;

    private void updateCenter()
    {
        var (sum, count) = (Vector2.Zero, 0);
        foreach (var part in _parts.Array)
        {
            if (!part.colliderExist)
                continue;

            sum += part.center;
            count++;
        }

        _center = unit.bodyCenter + (count > 0 ? sum / count : Vector2.Zero);
    }
}

public enum SkeletonPartGroupStatus
{
    None,

    /// <summary>No hit boxes were found yet; the group looks again from time to time.</summary>
    Prepare,

    Stay,
    Over,
}
