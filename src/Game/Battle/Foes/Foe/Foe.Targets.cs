namespace Game.Battle;

/// <summary>Whom a foe attacks: the hero, or a unit that the hero's skills put beside him.</summary>
public partial class Foe
{
    private List<HealthUnit>? _targetUnits;

    public HealthUnit? targetUnit { get; set; }

    public bool hasTarget => targetUnit is { active: true };

    /// <summary>Seconds that the foe has waited for its next attack, and seconds of its current pause.</summary>
    public float currentAttackDelay { get; set; }

    public float currentDullDelay { get; set; }

    public void startUpdate() => currentAttackDelay = currentDullDelay = 0;

    public void resetAttackDelay() => currentAttackDelay = currentDullDelay = 0;

    public void updateAttackDelay(float dt) => currentAttackDelay += dt;

    public void updateDullDelay(float dt) => currentDullDelay += dt;

    public void updateTarget(float dt)
    {
        if (!hasTarget)
            findNearestTarget();
    }

    public virtual HealthUnit? findNearestTarget() => getNearestTargetUnit(float.MaxValue, UnitGroup.Hero);

    /// <summary>Chooses the nearest target in range, or the hero when there is none.</summary>
    public virtual HealthUnit? getNearestTargetUnit(float range, int targetGroup) =>
        targetUnit = findRangeNearestTarget(targetGroup, range) ?? battleObject?.hero;

    public IEnumerable<HealthUnit> findRangeTarget(int targetGroup, float maxRange, float minRange = 0) =>
        findRangeTarget(this, targetGroup, maxRange, minRange);

    /// <param name="targetGroup">-1 for any.</param>
    public virtual IEnumerable<HealthUnit> findRangeTarget(Unit source, int targetGroup, float maxRange, float minRange = 0) =>
        InRange(battleObject?.foeTargets.Array ?? [], source, targetGroup, maxRange, minRange);

    public HealthUnit? findRangeNearestTarget(int targetGroup, float maxRange = float.MaxValue, float minRange = 0) =>
        findRangeNearestTarget(this, targetGroup, maxRange, minRange);

    public HealthUnit? findRangeNearestTarget(Unit source, int targetGroup, float maxRange, float minRange = 0) =>
        Nearest(findRangeTarget(targetGroup, maxRange, minRange), source);

    public IEnumerable<HealthUnit> findRangeAvatar(float maxRange, float minRange = 0) => findRangeAvatar(this, maxRange, minRange);

    public IEnumerable<HealthUnit> findRangeAvatar(Unit source, float maxRange, float minRange = 0) =>
        InRange(avatarFoes.Array, source, -1, maxRange, minRange);

    public HealthUnit? findRangeNearestAvatar(Unit source, float maxRange, float minRange, Unit? exclude) =>
        Nearest(findRangeAvatar(maxRange, minRange), source, exclude);

    public Foe? getNearestAvatar(float range, Unit? exclude) => findRangeNearestAvatar(this, range, 0, exclude) as Foe;

    public Foe? findNearestAvatar(Unit? exclude) => getNearestAvatar(float.MaxValue, exclude);

    /// <summary>Units of the hero's side within a cone ahead of the foe. Each call returns the same list, refilled.</summary>
    /// <param name="radianRange">Half the cone's angle.</param>
    /// <param name="ignoreObj">Says which units count although they couldn't be attacked, and whether those in the air are left
    /// out.</param>
    public List<HealthUnit> findFrontRadianTarget(float range, float radianRange, IgnoreObject? ignoreObj = null)
    {
        var found = _targetUnits ??= [];
        found.Clear();
        var ahead = direction > 0 ? 0 : MathF.PI;
        foreach (var unit in unitMgr.activeHeroes())
        {
            if (unit is not HealthUnit { assailable: true } target
                || !target.canBeAttackObj && ignoreObj?.ignoreCanBeAttack != true
                || !target.canBeFindObj && ignoreObj?.ignoreCanBeFind != true
                || target.isAir && ignoreObj?.ignoreAir == true)
                continue;

            var way = target.groundCenter - groundCenter;
            if (way.Length() <= range && MathF.Abs(MathF.Abs(MathF.Atan2(way.Y, way.X)) - ahead) < radianRange)
                found.Add(target);
        }

        return found;
    }

    public bool inRange(Unit target, float range) => inRange(this, target, range);

    public static bool inRange(Unit source, Unit target, float range) => Vector2.Distance(source.footCenter, target.footCenter) < range;

    protected static bool IsCandidate(Unit unit, Unit source, int targetGroup, float maxRange, float minRange) =>
        unit.assailable && unit != source && (targetGroup == -1 || unit.group == targetGroup)
        && inRange(source, unit, maxRange) && !inRange(source, unit, minRange);

    /// <summary>A unit that is the only one counts at any distance, and is returned a second time when it is in range.</summary>
    private static IEnumerable<HealthUnit> InRange(HealthUnit[] all, Unit source, int targetGroup, float maxRange, float minRange)
    {
        if (all is [var only])
            yield return only;
        foreach (var unit in all)
        {
            if (IsCandidate(unit, source, targetGroup, maxRange, minRange))
                yield return unit;
        }
    }

    private static HealthUnit? Nearest(IEnumerable<HealthUnit> units, Unit source, Unit? exclude = null)
    {
        HealthUnit? nearest = null;
        var shortest = float.MaxValue;
        foreach (var unit in units)
        {
            if (!unit.assailable || unit == source || unit == exclude)
                continue;

            var distance = Vector2.Distance(unit.footCenter, source.footCenter);
            if (distance >= shortest)
                continue;
            nearest = unit;
            shortest = distance;
        }

        return nearest;
    }
}
