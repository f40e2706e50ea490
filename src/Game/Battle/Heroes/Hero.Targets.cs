namespace Game.Battle;

/// <summary>
/// Whom he could go for. A side is told as seen from the foe: 1 looks for those to the left of him, -1 for those to the right. Without a
/// filter, bosses come first.
/// </summary>
public partial class Hero
{
    /// <summary>What the searches for several give. The next search fills it anew.</summary>
    public List<Foe> enemies { get; private set; } = [];

    /// <summary>The side that he looks to, as the searches tell sides.</summary>
    public float faceDirection => isFaceRight ? -1 : 1;

    public Foe? findNearestTarget(IgnoreObject? ignoreObj = null) => findNearestTarget(this, ignoreObj);

    /// <summary>The nearest to another unit.</summary>
    public Foe? findNearestTarget(Unit unit, IgnoreObject? ignoreObj = null) =>
        Best(Candidates(ignoreObj), BossFirst(ignoreObj), DistanceFrom(unit));

    public Foe? findFarestTarget(IgnoreObject? ignoreObj = null) => findFarestTarget(this, ignoreObj);

    public Foe? findFarestTarget(Unit unit, IgnoreObject? ignoreObj = null)
    {
        var distance = DistanceFrom(unit);
        return Best(Candidates(ignoreObj), bossFirst: true, foe => -distance(foe));
    }

    public Foe? findMinHealthTarget(IgnoreObject? ignoreObj = null) =>
        Best(Candidates(ignoreObj, known: true), bossFirst: true, static foe => foe.healthIns.maxHealth);

    public Foe? findMaxHealthTarget(IgnoreObject? ignoreObj = null) =>
        Best(Candidates(ignoreObj, known: true), bossFirst: true, static foe => -foe.healthIns.maxHealth);

    public Foe? findFrontTarget(float direction, IgnoreObject? ignoreObj = null) => findFrontTarget(direction, float.MaxValue, ignoreObj);

    /// <param name="yRange">So far above or below him.</param>
    public Foe? findFrontTarget(float direction, float yRange, IgnoreObject? ignoreObj = null)
    {
        var height = groundCenter.Y;
        return Best(
            Candidates(ignoreObj).Where(foe => OnSide(foe, direction, ignoreObj) && MathF.Abs(foe.groundCenter.Y - height) < yRange),
            BossFirst(ignoreObj),
            DistanceFrom(this));
    }

    /// <summary>Somebody whom he looks at.</summary>
    public Foe? findFrontTargetByFaceDirection(IgnoreObject? ignoreObj = null) => findFrontTarget(faceDirection, ignoreObj);

    /// <summary>Whom he would have to turn his blow up or down for the least.</summary>
    /// <param name="radianRange">Farther from the horizontal nobody counts.</param>
    public Foe? findMinimalRadianTarget(float direction, float radianRange, float distance = 8, IgnoreObject? ignoreObj = null) =>
        findMinimalRadianTargets(direction, radianRange, distance, ignoreObj).LastOrDefault();

    /// <summary>Each that was better than all before it, the best one last.</summary>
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

    public List<Foe> findFrontTargetsByFaceDirection(float range, IgnoreObject? ignoreObj = null) =>
        findFrontTargets(faceDirection, range, ignoreObj);

    /// <summary>Whom a blow of that reach would hit.</summary>
    public List<Foe> findFrontTargets(float direction, float range, IgnoreObject? ignoreObj = null) => Fill(
        from foe in Active()
        where CanBeAttacked(foe, ignoreObj) && OnSide(foe, direction, ignoreObj) && inAttackRange(foe, range)
        select foe);

    public int getEnemyCount(IgnoreObject? ignoreObj = null) => Candidates(ignoreObj, known: true).Count();

    /// <summary>The side with foes, as a direction to look; by chance where there are some on both sides or none.</summary>
    public float getBalanceDirection()
    {
        var (left, right) = (findFrontTarget(1) != null, findFrontTarget(-1) != null);
        if (left != right)
            return left ? -1 : 1;

        return RandomSync.CCRANDOM_MINUS1_1 > 0 ? -1 : 1;
    }

    public void sortListToFindNearestTarget(Unit unit, List<Foe> list, IgnoreObject? ignoreObj = null) =>
        Sort(list, ignoreObj, DistanceFrom(unit));

    public void sortListToFindFarestTarget(Unit unit, List<Foe> list, IgnoreObject? ignoreObj = null) =>
        Sort(list, ignoreObj, foe => -Vector2.Distance(foe.groundCenter, unit.groundCenter));

    public void sortListToFindMinHealthTarget(List<Foe> list, IgnoreObject? ignoreObj = null) =>
        Sort(list, ignoreObj, static foe => foe.healthIns.maxHealth);

    public void sortListToFindMaxHealthTarget(List<Foe> list, IgnoreObject? ignoreObj = null) =>
        Sort(list, ignoreObj, static foe => -foe.healthIns.maxHealth);

    private static void Sort(List<Foe> list, IgnoreObject? ignoreObj, Func<Foe, double> order) =>
        list.Sort((a, b) => Worth(a, BossFirst(ignoreObj), order).CompareTo(Worth(b, BossFirst(ignoreObj), order)));

    /// <summary>The less, the sooner he goes for it.</summary>
    private static (int, int, double) Worth(Foe foe, bool bossFirst, Func<Foe, double> order) =>
        bossFirst ? (-foe.foeConfig.basic.type, foe.category, order(foe)) : (0, 0, order(foe));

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

    /// <summary>Nobody once the hero himself has left the field: what he fired outlives him.</summary>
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

    /// <param name="known">The filter's list of units does not count.</param>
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
