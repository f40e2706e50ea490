namespace Game.Data;

/// <summary>The player's position in a sequence of ids: first fixed ones, then random ones from a pool. Its owner saves it.</summary>
public partial class SimpleSequenceData : UnitSimpleData<SimpleSequenceConfig>
{
    /// <summary>Number of fixed ids that have been used.</summary>
    [Saved] public int index { get; private set; }

    /// <summary>The remaining ids of the pool.</summary>
    public List<int> random { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        random = [];
    }

    /// <summary>Returns the next id, or -1 if there is none.</summary>
    public int getCurrentId(int period = 0)
    {
        if (index < config.sequence.Count)
            return config.sequence[index++];

        if (random.Count == 0)
            random.AddRange(config.random);
        if (random.Count == 0)
            return -1;

        if (config.Type == "period")
            return config.random.Count > 0 ? config.random[(int)((uint)period % config.random.Count)] : -1;
        if (config.Type != "sequence")
            return random.getRandomOneByRemove();

        var first = random[0];
        random.RemoveAt(0);
        return first;
    }

    public void reset()
    {
        index = 0;
        random.Clear();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["random"] = random;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        random.AddRange(parameters.intListValue("random"));
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        id = config.id;
    }
}
