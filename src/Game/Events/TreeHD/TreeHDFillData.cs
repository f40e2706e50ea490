namespace Game.Events;

/// <summary>How far the schedule has come that fills the places of one type.</summary>
public sealed class TreeHDFillData : UnitSimpleData<TreeHDFillConfig>
{
    public SimpleSequenceData sequence { get; private set; } = null!;

    public Dictionary<int, TreeHDFillRewardData> rewardSequence { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        (sequence, rewardSequence) = (new SimpleSequenceData(), []);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["s"] = sequence.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        sequence.reloadByConfig(config.sequence);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        sequence.reloadData(parameters.dictionaryValue("s"), config.sequence);
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        loadUserDataByDict(saved, "rs", rewardSequence, config.rewardSequence);
}

/// <summary>The bag of a tier: its prizes that were not drawn since the bag was last filled.</summary>
public sealed class TreeHDFillRewardData : UnitSimpleData<TreeHDFillRewardConfig>
{
    public List<int> list { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        list = [];
    }

    public void addList(IEnumerable<int> ids) => list.AddRange(ids);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["l"] = list;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        list = [.. config.list];
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        list = parameters.intListValue("l") ?? [];
    }
}

/// <summary>How often the tree was filled.</summary>
public sealed partial class TreeHDRefreshData : UnitSimpleData<TreeHDRefreshConfig>
{
    /// <summary>The number of fillings in this run, free ones included.</summary>
    [Saved("tc")] public int totalCount { get; private set; }

    /// <summary>The number of fillings that the player has paid for on this tree.</summary>
    [Saved("c")] public int count { get; private set; }

    public bool IsOffered => count < config.limit;

    /// <summary>The price of the next paid filling, in points.</summary>
    public int getCost() => config.cost.Count == 0 ? 0 : config.cost[Math.Clamp(totalCount - 1, 0, config.cost.Count - 1)];

    public void addCount() => (totalCount, count) = (totalCount + 1, count + 1);

    public void resetCount() => (totalCount, count) = (totalCount + 1, 0);
}
