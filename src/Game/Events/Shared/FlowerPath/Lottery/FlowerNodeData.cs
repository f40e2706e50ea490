namespace Game.Events;

/// <summary>The prizes at a stop of the path, or in a gift, in this round.</summary>
public sealed class FlowerNodeData : UnitSimpleData<LotteryNodeConfig>
{
    private const string Key = "assignedRewardIds";

    /// <summary>The id of the prize drawn from each bag, by the bag's id.</summary>
    private Dictionary<int, int> assignedRewardIds = null!;

    public SimpleRewardListConfig runtimeAssignedRewards { get; private set; } = [];

    public override void initialize()
    {
        base.initialize();
        assignedRewardIds = [];
    }

    /// <param name="draw">Takes a prize out of the bag and returns its id.</param>
    public void Assign(Func<LotteryPoolConfig, int> draw)
    {
        assignedRewardIds.Clear();
        foreach (var pool in config.rewardPools)
            assignedRewardIds[pool.id] = draw(pool);
        updateValue();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict(Key, assignedRewardIds.ToDictionary(static one => $"{one.Key}", static object? (one) => one.Value));
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        assignedRewardIds = parameters.intDictValue(Key);
    }

    /// <summary>Leaves out a prize that is no longer configured, or whose bag was used up.</summary>
    protected override void updateValue() => runtimeAssignedRewards =
    [
        .. assignedRewardIds.SelectMany(drawn =>
            config.rewardPools.Find(pool => pool.id == drawn.Key)?.Offers.GetValueOrDefault(drawn.Value)?.reward ?? []),
    ];
}
