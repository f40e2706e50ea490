namespace Game.Meta;

/// <summary>The hero of a saved run. <see cref="HeroIns"/> writes most of the values.</summary>
public sealed class RecordHeroData : UnitSimpleData<ChapterConfig>
{
    public int heroId { get; private set; }

    /// <summary>The techs that he has picked in this run.</summary>
    public List<object?> tech { get; private set; } = null!;

    /// <summary>Whether the hero should start with the saved values instead of fresh ones.</summary>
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
