namespace Game.Events;

/// <summary>Which prizes of one kind have been dealt. None is dealt again before all others have been.</summary>
public sealed class SummerHDDrawPoolData : UnitSimpleData<SummerHDDrawPoolConfig>
{
    private const int Dealt = 1;

    /// <summary>The state of each prize by its id: 0, or <see cref="Dealt"/>.</summary>
    public Dictionary<int, int> poolRewardStatus { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        poolRewardStatus = [];
    }

    /// <returns>The id of the dealt prize.</returns>
    public int Deal()
    {
        if (!poolRewardStatus.ContainsValue(0))
            reset();
        var id = poolRewardStatus.Where(static entry => entry.Value == 0).Select(static entry => entry.Key).ToList().getRandomOne();
        poolRewardStatus[id] = Dealt;
        return id;
    }

    public void reset() => poolRewardStatus = config.poolRewards.ToDictionary(static reward => reward.id, static _ => 0);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict("poolRewardStatus", poolRewardStatus);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        reset();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        reset();
        foreach (var (id, status) in parameters.intDictValue("poolRewardStatus"))
        {
            if (poolRewardStatus.ContainsKey(id))
                poolRewardStatus[id] = status;
        }
    }
}
