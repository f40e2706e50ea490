namespace Game.Meta;

/// <summary>The special tasks, and the tables that they refer to by id.</summary>
public sealed partial class SpecTaskConfigRoot : SimpleConfigRoot<SpecTaskConfig>
{
    [Read] public Dictionary<int, SpecTaskAdsConfig> ads { get; private set; } = [];

    [Read] public Dictionary<int, SpecTaskResourceConfig> resource { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var task in configList)
        {
            task.ads = ads.GetValueOrDefault(task.adsId) ?? task.ads;
            foreach (var variant in task.list)
                variant.resource = resource.GetValueOrDefault(variant.resourceId);
        }
    }
}

/// <summary>A special task: the boosts that it offers in turn, and the cooldown between them.</summary>
public sealed partial class SpecTaskConfig : NSConfigObject
{
    [Read] public string name { get; private set; } = "";

    [Read] public List<SpecTaskSingleConfig> list { get; private set; } = [];

    /// <summary>In seconds.</summary>
    [Read] public int cooldown { get; private set; }

    [Read("ads")] public int adsId { get; private set; }

    /// <summary>How tea breaks extend the boost; by default they don't.</summary>
    public SpecTaskAdsConfig ads { get; set; } = new();

    /// <summary>The order of the boosts, as indexes of <see cref="list"/>.</summary>
    public SimpleSequenceConfig sequence { get; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        sequence.initializeByParameters(parameters.dictionaryValue("sequence"));
}

/// <summary>A boost: what it raises, and for how long.</summary>
public sealed partial class SpecTaskSingleConfig : NSConfigObject
{
    /// <summary>May contain the placeholders "[minute]" and "[rate]".</summary>
    [Read] public string desc { get; private set; } = "";

    [Read] public int minute { get; private set; }

    /// <summary>The duration in seconds.</summary>
    public int time => minute * IC.OneMinute;

    [Read("resource")] public int resourceId { get; private set; }

    public SpecTaskResourceConfig? resource { get; set; }
}

/// <summary>How often a tea break can extend a boost, and by how many seconds each time.</summary>
public sealed partial class SpecTaskAdsConfig : NSConfigObject
{
    [Read] public int count { get; private set; }

    [Read] public int time { get; private set; }
}
