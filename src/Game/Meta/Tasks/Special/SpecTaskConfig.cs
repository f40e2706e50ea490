namespace Game.Meta;

/// <summary>The special tasks, and the tables that they refer to by id.</summary>
public sealed class SpecTaskConfigRoot : SimpleConfigRoot<SpecTaskConfig>
{
    public Dictionary<int, SpecTaskAdsConfig> ads { get; private set; } = [];

    public Dictionary<int, SpecTaskResourceConfig> resource { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        ads = parameters.objectDictValueByDict<SpecTaskAdsConfig>("ads");
        resource = parameters.objectDictValueByDict<SpecTaskResourceConfig>("resource");
        foreach (var task in configList)
        {
            task.ads = ads.GetValueOrDefault(task.adsId) ?? task.ads;
            foreach (var variant in task.list)
                variant.resource = resource.GetValueOrDefault(variant.resourceId);
        }
    }
}

/// <summary>A special task: the boosts that it offers in turn, and the cooldown between them.</summary>
public sealed class SpecTaskConfig : NSConfigObject
{
    public string name { get; private set; } = "";

    public List<SpecTaskSingleConfig> list { get; private set; } = [];

    /// <summary>In seconds.</summary>
    public int cooldown { get; private set; }

    public int adsId { get; private set; }

    /// <summary>How tea breaks extend the boost; by default they don't.</summary>
    public SpecTaskAdsConfig ads { get; set; } = new();

    /// <summary>The order of the boosts, as indexes of <see cref="list"/>.</summary>
    public SimpleSequenceConfig sequence { get; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        name = parameters.stringValue("name", "")!;
        list = parameters.objectListValue<SpecTaskSingleConfig>("list");
        cooldown = parameters.intValue("cooldown");
        adsId = parameters.intValue("ads");
        sequence.initializeByParameters(parameters.dictionaryValue("sequence"));
    }
}

/// <summary>A boost: what it raises, and for how long.</summary>
public sealed class SpecTaskSingleConfig : NSConfigObject
{
    /// <summary>May contain the placeholders "[minute]" and "[rate]".</summary>
    public string desc { get; private set; } = "";

    public int minute { get; private set; }

    /// <summary>The duration in seconds.</summary>
    public int time => minute * IC.OneMinute;

    public int resourceId { get; private set; }

    public SpecTaskResourceConfig? resource { get; set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        desc = parameters.stringValue("desc", "")!;
        minute = parameters.intValue("minute");
        resourceId = parameters.intValue("resource");
    }
}

/// <summary>How often a tea break can extend a boost, and by how many seconds each time.</summary>
public sealed class SpecTaskAdsConfig : NSConfigObject
{
    public int count { get; private set; }

    public int time { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        count = parameters.intValue("count");
        time = parameters.intValue("time");
    }
}
