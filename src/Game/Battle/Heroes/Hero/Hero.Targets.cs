namespace Game.Battle;

/// <summary>
/// Searches for foes. A direction is given as seen from the foe: 1 finds foes to the left of the hero, -1 those to his right.
/// Without a filter, bosses come first.
/// </summary>
public partial class Hero
{
    /// <summary>The result of searches for several foes. The next search overwrites it.</summary>
    public List<Foe> enemies { get; private set; } = [];

    /// <summary>The side that the hero faces, as a direction for the searches.</summary>
    public float faceDirection => isFaceRight ? -1 : 1;

    public Foe? findNearestTarget(IgnoreObject? ignoreObj = null) => findNearestTarget(this, ignoreObj);

    /// <summary>The foe nearest to another unit.</summary>
    public Foe? findNearestTarget(Unit unit, IgnoreObject? ignoreObj = null) =>
        Best(Candidates(ignoreObj), BossFirst(ignoreObj), DistanceFrom(unit));

    public Foe? findMinHealthTarget(IgnoreObject? ignoreObj = null) =>
        Best(Candidates(ignoreObj, known: true), bossFirst: true, static foe => foe.healthIns.maxHealth);

    public Foe? findMaxHealthTarget(IgnoreObject? ignoreObj = null) =>
        Best(Candidates(ignoreObj, known: true), bossFirst: true, static foe => -foe.healthIns.maxHealth);

    public Foe? findFrontTarget(float direction, IgnoreObject? ignoreObj = null) => findFrontTarget(direction, float.MaxValue, ignoreObj);

    /// <param name="yRange">The greatest distance above or below the hero.</param>
    public Foe? findFrontTarget(float direction, float yRange, IgnoreObject? ignoreObj = null)
    {
        var height = groundCenter.Y;
        return Best(
            Candidates(ignoreObj).Where(foe => OnSide(foe, direction, ignoreObj) && MathF.Abs(foe.groundCenter.Y - height) < yRange),
            BossFirst(ignoreObj),
            DistanceFrom(this));
    }

    /// <summary>The nearest foe on the side that the hero faces.</summary>
    public Foe? findFrontTargetByFaceDirection(IgnoreObject? ignoreObj = null) => findFrontTarget(faceDirection, ignoreObj);

    /// <summary>The foe whose direction is closest to the horizontal.</summary>
    /// <param name="radianRange">The greatest angle from the horizontal.</param>
    public Foe? findMinimalRadianTarget(float direction, float radianRange, float distance = 8, IgnoreObject? ignoreObj = null) =>
        findMinimalRadianTargets(direction, radianRange, distance, ignoreObj).LastOrDefault();

    /// <summary>
    /// Goes through the foes and collects each that is closer to the horizontal than all before it, so that the best one comes
    /// last.
    /// </summary>
    public List<Foe> findMinimalRadianTargets(float direction, float radianRange, float distance = 8, IgnoreObject? ignoreObj = null)
    {
        var found = new List<Foe>();
        var least = radianRange;
        foreach (var foe in Candidates(ignoreObj, known: true))
        {
            var off = OffTheHorizontal(foe, toTheRight: direction <= 0);
            if (off >= least || !OnSide(foe, direction, ignoreObj) || DistanceFrom(this)(foe) > distance)
                continue;

            least = off;
            found.Add(foe);
        }

        return found;
    }

    public List<Foe> findFrontRadianTarget(float range, float radianRange, IgnoreObject? ignoreObj = null)
    {
        var distance = DistanceFrom(this);
        return Fill(Candidates(ignoreObj, known: true)
            .Where(foe => distance(foe) <= range && OffTheHorizontal(foe, isFaceRight) < radianRange));
    }

    public List<Foe> findRangeTarget(float range, IgnoreObject? ignoreObj = null) => findRangeTarget(range, groundCenter, ignoreObj);

    public List<Foe> findRangeTarget(float range, Vector2 origin, IgnoreObject? ignoreObj = null) =>
        Fill(Candidates(ignoreObj, known: true).Where(foe => Vector2.Distance(foe.groundCenter, origin) <= range));

    /// <summary>The order of targets: the smallest value comes first.</summary>
    private static (int, int, double) Worth(Foe foe, bool bossFirst, Func<Foe, double> order) =>
        bossFirst ? (-foe.foeConfig.basic.type, (int)foe.category, order(foe)) : (0, 0, order(foe));

    private static bool BossFirst(IgnoreObject? ignoreObj) => ignoreObj is not { selectType: not IgnoreObject.SelectBossFirst };

    private static bool CanBeAttacked(Foe foe, IgnoreObject? ignoreObj) =>
        ignoreObj is { ignoreCanBeAttack: true } || foe.canBeAttackObj.result;

    private static Func<Foe, double> DistanceFrom(Unit unit)
    {
        var from = unit.groundCenter;
        return foe => Vector2.Distance(foe.groundCenter, from);
    }

    private static Foe? Best(IEnumerable<Foe> candidates, bool bossFirst, Func<Foe, double> order)
    {
        Foe? best = null;
        var least = (Rank: 0, Category: 0, Order: 0.0);
        foreach (var foe in candidates)
        {
            var worth = Worth(foe, bossFirst, order);
            if (best != null && worth.CompareTo(least) >= 0)
                continue;

            best = foe;
            least = worth;
        }

        return best;
    }

    /// <summary>The foes in the field. None after the hero has left it: his bullets may outlive him.</summary>
    private IEnumerable<Foe> Active()
    {
        if (!enable)
            yield break;

        foreach (var unit in unitMgr.enemies)
        {
            if (unit is Foe { assailable: true } foe)
                yield return foe;
        }
    }

    /// <param name="known">Ignores the filter's list of excluded units.</param>
    private IEnumerable<Foe> Candidates(IgnoreObject? ignoreObj, bool known = false)
    {
        foreach (var foe in Active())
        {
            if (CanBeAttacked(foe, ignoreObj)
                && (ignoreObj is { ignoreCanBeFind: true } || foe.canBeFindObj.result)
                && !(ignoreObj is { ignoreAir: true } && foe.isAir)
                && (known || ignoreObj?.ignoreUnits?.Contains(foe) != true))
            {
                yield return foe;
            }
        }
    }

    private bool OnSide(Foe foe, float direction, IgnoreObject? ignoreObj) =>
        ignoreObj is { ignoreDirection: true } || (groundCenter.X - foe.groundCenter.X) * direction >= 0;

    private float OffTheHorizontal(Foe foe, bool toTheRight)
    {
        var way = foe.groundCenter - groundCenter;
        return MathF.Abs(MathF.Abs(MathF.Atan2(way.Y, way.X)) - (toTheRight ? 0 : MathF.PI));
    }

    private List<Foe> Fill(IEnumerable<Foe> found)
    {
        enemies.Clear();
        enemies.AddRange(found);
        return enemies;
    }
}
