namespace Game.Events;

/// <summary>The level of a pass. A subclass says how <see cref="totalCount"/> grows and which level it reaches.</summary>
public abstract partial class PassLevelData : UnitSimpleData<PassListConfig>
{
    /// <summary>
    /// Both are raised only below the last level. Several levels at once raise <see cref="levelupAction"/> once.
    /// </summary>
    public event Action<PassLevelData>? addCountAction, levelupAction;

    public int level { get; private set; }

    /// <summary>The level that the player was last shown.</summary>
    public int prevLevel { get; private set; }

    /// <summary>The count that is compared with <see cref="needCount"/>.</summary>
    public int count { get; private set; }

    [Saved] public int totalCount { get; private set; }

    public int needCount => getNeedCountByLevel(level);

    public int maxLevel => config.list.Count;

    public bool isMaxLevel => level >= maxLevel;

    /// <summary>The level with its fraction: 2.5 is half the way from level 2 to level 3.</summary>
    public float Progress => isMaxLevel ? level : level + Math.Clamp(ShareOfLevel, 0, 1);

    protected abstract float ShareOfLevel { get; }

    /// <summary>The last entry also holds for all later levels.</summary>
    public int getNeedCountByLevel(int level) => maxLevel == 0 ? 0 : config.list[Math.Min(level, maxLevel - 1)];

    public void updatePrevLevel() => prevLevel = level;

    public void reset() => prevLevel = level = totalCount = count = 0;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["level"] = level;
        (cacheData["count"], cacheData["prevLevel"]) = (count, prevLevel);
        return base.toCacheData();
    }

    protected abstract (int Level, int Count) Reached(int total);

    /// <summary>Sets the total. A smaller one does not lower the level.</summary>
    protected void SetTotal(int total)
    {
        totalCount = total;
        if (isMaxLevel)
            return;

        var (before, reached) = (level, Reached(total));
        (level, count) = (Math.Max(level, reached.Level), reached.Count);
        addCountAction?.Invoke(this);
        if (level > before)
            levelupAction?.Invoke(this);
    }

    /// <summary>The level follows from the total, so a changed list moves the player to the level that he has earned.</summary>
    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        prevLevel = parameters.intValue("prevLevel", parameters.intValue("level"));
        (level, count) = Reached(totalCount);
    }
}
