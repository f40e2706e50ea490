namespace Game.Store;

/// <summary>The player's VIP level and his points towards the next. Everybody begins at level 1.</summary>
public sealed partial class VipDataRoot : SimpleDataRoot<VipConfig, VipData, VipConfigRoot>
{
    /// <summary>Raised when the level may have changed.</summary>
    public event Action? upgradeEvent;

    public event Action? pointChangeEvent;

    [Saved] public int level { get; private set; }

    /// <summary>Points since he reached this level.</summary>
    [Saved] public int vipPoint { get; private set; }

    /// <summary>The level from which the player needs no tea breaks; 0 if there is none.</summary>
    public int noAdsLevel { get; private set; }

    public VipData? curData => getData(level);

    public int maxLevel => dataList is [.., var last] ? last.id : 1;

    public bool isMaxLevel => level >= maxLevel;

    public int upgradeCost => CostOf(level);

    /// <summary>All points that he has ever earned.</summary>
    public int totalVipPoint => vipPoint + PointsFor(level);

    /// <summary>The levels that he has not reached, the lowest first.</summary>
    public IEnumerable<VipData> Ahead => dataList.Where(data => data.id > level);

    public bool HasSomethingToClaim => dataList.Exists(data => data.id <= level && !data.IsAllClaimed);

    /// <summary>Points from this level to the next; for the highest level, those that led there.</summary>
    public int CostOf(int from) => getData(Math.Min(from, maxLevel - 1))?.config.upgradeCost ?? 0;

    /// <summary>The total points for reaching a level.</summary>
    public int PointsFor(int goal) => dataList.Where(data => data.id < goal).Sum(static data => data.config.upgradeCost);

    /// <param name="point">A negative number removes points, and possibly levels.</param>
    /// <returns>Whether the level may have changed.</returns>
    public bool addPoint(int point)
    {
        var before = level;
        vipPoint += point;
        while (point < 0 && level > 1 && vipPoint < 0)
            vipPoint += CostOf(--level);
        if (point > 0)
            Climb();

        var mayHaveChanged = point < 1 || level != before;
        pointChangeEvent?.Invoke();
        if (mayHaveChanged)
            upgradeEvent?.Invoke();
        return mayHaveChanged;
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        level = 1;
    }

    protected override void updateValue()
    {
        base.updateValue();
        noAdsLevel = dataList.Find(static data => data.config.special == VipSpecial.NoAds)?.id ?? 0;
        level = Math.Clamp(level, 1, maxLevel);
        Climb(); // a cost may have fallen since he saved
    }

    private void Climb()
    {
        while (!isMaxLevel && vipPoint >= upgradeCost)
        {
            vipPoint -= upgradeCost;
            level++;
        }
    }
}
