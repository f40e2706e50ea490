namespace Game.Battle;

/// <summary>
/// Colliders for the hit boxes in a unit's figures. A "box" can be hit, an "atkbox" hits others. They follow the animation.
/// </summary>
public sealed partial class UnitSkeletonBody
{
    private readonly ExtendList<SkeletonPartGroup> _groups = [];
    private SkeletonPartGroup? _firstGroup;
    private float _prepareTime = 0.5f;
    private UnitNode? _unitNode;

    public Unit unit { get; set; } = null!;

    /// <summary>The name in the figures of the boxes that can be hit.</summary>
    public string name { get; set; } = "box";

    /// <summary>Whether colliders are reshaped instead of replaced, so that contacts go on.</summary>
    public bool continuous { get; set; } = true;

    /// <summary>Whether to leave out the boxes that can be hit.</summary>
    public bool ignoreBody { get; set; }

    public bool isPause { get; set; }

    /// <summary>Seconds between two searches for hit boxes in a figure that has none yet.</summary>
    public float prepareTime
    {
        get => _prepareTime;
        set
        {
            _prepareTime = value;
            foreach (var group in _groups.Array)
                group.prepareTime = value;
        }
    }

    /// <summary>The node with the colliders; by default the unit's own.</summary>
    public UnitNode unitNode
    {
        get => _unitNode.IsAlive() ? _unitNode : unit.node;
        set
        {
            _unitNode = value;
            foreach (var group in _groups.Array)
                group.unitNode = unitNode;
        }
    }

    public void addGroup(SkeletonAnimation? sa)
    {
        if (sa == null || GroupOf(sa) != null)
            return;

        _groups.Add(new SkeletonPartGroup(unit, unitNode, sa)
        {
            name = name,
            continuous = continuous,
            ignoreBody = ignoreBody,
            prepareTime = prepareTime,
            status = SkeletonPartGroupStatus.Prepare,
        });
        _firstGroup = _groups[0];
    }

    public void removeGroup(SkeletonAnimation? sa)
    {
        if (GroupOf(sa) is not { } group)
            return;

        group.stop();
        _groups.Remove(group);
        _firstGroup = _groups.Count > 0 ? _groups[0] : null;
    }

    public void update(float dt)
    {
        if (isPause || !unit.nodeExist || !unit.node.visible)
            return;

        foreach (var group in _groups.Array)
            group.update(dt);
        unit.centerOfMass = Vector2.Zero;
    }

    public Vector2 getCenter() => isPause || _firstGroup == null ? unit.bodyCenter : _firstGroup.getCenter();

    /// <summary>Gives the colliders of a figure another name than the usual one.</summary>
    public void updateUserBody(SkeletonAnimation sa, string? userData) => GroupOf(sa)?.updateUserBody(userData);

    /// <summary>Removes all figures and their colliders for good.</summary>
    public void removeAllGroup()
    {
        foreach (var group in _groups.Array)
            group.stop();
        _groups.Clear();
        _firstGroup = null;
        _unitNode = null;
    }

    private SkeletonPartGroup? GroupOf(SkeletonAnimation? sa)
    {
        foreach (var group in _groups.list)
        {
            if (group.sa == sa)
                return group;
        }

        return null;
    }
}
