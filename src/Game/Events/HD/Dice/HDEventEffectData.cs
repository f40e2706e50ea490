namespace Game.Events;

/// <summary>Each time that the player has met one effect in this run.</summary>
public sealed class HDEventEffectData : SimpleDataByInstanceByDict<HDEventEffectConfig, HDEventEffectInstance>;

/// <summary>An effect that the player has met. It runs until its uses and its maps are both spent.</summary>
public sealed partial class HDEventEffectInstance : SimpleInstance<HDEventEffectConfig>
{
    public event Action? eventCompleteAction;

    [Saved("t")] public int time { get; private set; }

    [Saved("m")] public int map { get; private set; }

    /// <summary>The effect's number among all effects of the content: the later, the higher.</summary>
    [Saved("i")] public int effectInstId { get; internal set; }

    public bool over => time == 0 && map == 0;

    public bool continuous => config.time >= 1 || config.map > 0;

    public void trigger() => Leave(time - 1, map);

    public void finishMap() => Leave(time, map - 1);

    public override void reloadDataByIdAndConfig(int id, HDEventEffectConfig config)
    {
        base.reloadDataByIdAndConfig(id, config);
        (time, map) = (config.time, config.map);
    }

    private void Leave(int uses, int maps)
    {
        (time, map) = (Math.Max(uses, 0), Math.Max(maps, 0));
        if (over)
            eventCompleteAction?.Invoke();
    }
}

/// <summary>The effects of a pool that have not been drawn since it was last filled.</summary>
public sealed class HDEventEffectPoolData : UnitSimpleData<HDEventEffectPoolConfig>
{
    public List<int> randomList { get; private set; } = [];

    public HDEventEffectConfig? getRandomListConfigOneByRemove()
    {
        if (randomList.Count == 0)
            randomList.AddRange(config.list);
        return config.listConfig.GetValueOrDefault(randomList.getRandomOneByRemove());
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setList("rc", randomList);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        randomList = [.. config.list];
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        randomList = parameters.intListValue("rc");
    }
}
