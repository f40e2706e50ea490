namespace Game.Battle;

/// <summary>The area of a danger mark, which an attack is about to strike. Units who fight automatically avoid it.</summary>
public class WarningAreaObject : UnitObject
{
    private const float AnyHeight = float.MaxValue;

    /// <summary>One of <see cref="FoeRangeType"/>.</summary>
    public int rangeType { get; set; }

    public float range { get; set; }

    public Vector2 pos { get; set; }

    public UnitWarningFollowType followType { get; set; }

    /// <summary>The area's place for <see cref="UnitWarningFollowType.Position"/>.</summary>
    public Vector2 followVec { get; set; }

    /// <summary>The group that the strike will not hit.</summary>
    public int sourceUnitGroup { get; set; }

    public override void start() => onPositionChanged();

    public override void update(float dt)
    {
        if (followType != UnitWarningFollowType.None)
            onPositionChanged();
    }

    public override void stop() => unit = null!;

    public void onPositionChanged() => pos = followType == UnitWarningFollowType.Position ? followVec : unit.footCenter;

    public bool inWarningArea(HealthUnit target) => unit.inAttackRange(pos, target, range, rangeType, AnyHeight);

    public bool inWarningArea(Vector2 targetPos, Vector2 size) => unit.inAttackRange(pos, targetPos, size, range, rangeType, AnyHeight);

    /// <summary>Whether the way from one point to another leads through the area.</summary>
    public bool intersectWarningArea(Vector2 startPos, Vector2 targetPos, Vector2 size) =>
        unit.intersectAttackRange(pos, startPos, targetPos, size, range, rangeType);
}
