namespace Game.Meta;

/// <summary>How the hero of a run is. He writes the most of it himself.</summary>
public sealed class RecordHeroData : UnitSimpleData<ChapterConfig>
{
    public int heroId { get; private set; }

    /// <summary>What he has learnt in this run.</summary>
    public List<object?> tech { get; private set; } = null!;

    /// <summary>The hero shall be as he was, not as he begins.</summary>
    public bool needLoadByRecord { get; set; }

    public HeroIns? heroIns { get; set; }

    public override void initialize()
    {
        base.initialize();
        tech = [];
    }

    public void recordHeroStart(HeroConfig heroConfig) => heroId = heroConfig.id;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["heroId"] = heroId;
        heroIns?.saveRecord(cacheData, this);
        return cacheData;
    }

    protected override void reloadDataByConfig() => heroId = 0;

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        heroId = parameters.intValue("heroId");
        tech.AddRange(parameters.listValue("tech") ?? []);
        foreach (var (key, value) in parameters ?? [])
            cacheData[key] = value;
    }
}
