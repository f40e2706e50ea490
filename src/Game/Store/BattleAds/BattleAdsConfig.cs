namespace Game.Store;

public sealed class BattleAdsConfigRoot : SimpleConfigRoot<BattleAdsConfig>;

/// <summary>A battle bonus: the raised property, the duration, and the number of free uses.</summary>
public sealed class BattleAdsConfig : NSConfigObject
{
    public string? name { get; private set; }

    public string? desc { get; private set; }

    /// <summary>The description of a special bonus while it is off.</summary>
    public string? lockDesc { get; private set; }

    /// <summary>One of <see cref="BattleAdsActiveType"/>.</summary>
    public string activeType { get; private set; } = BattleAdsActiveType.Normal;

    /// <summary>The hero's property that is raised.</summary>
    public string? propertyType { get; private set; }

    /// <summary>Seconds for a tea break.</summary>
    public float duration { get; private set; }

    /// <summary>Seconds for a free use.</summary>
    public float freeDuration { get; private set; }

    /// <summary>Limit of the remaining time in seconds.</summary>
    public float maxDuration { get; private set; }

    /// <summary>Number of normal bonuses that a special one needs.</summary>
    public int needActiveCount { get; private set; }

    public int iconId { get; private set; }

    public int freeCount { get; private set; }

    /// <summary>Whether a free use also counts for all other bonuses that share.</summary>
    public bool shareFree { get; private set; }

    /// <summary>Whether the free uses are restored each day.</summary>
    public bool resetFree { get; private set; }

    public BattleAdsUpgradeConfig upgrade { get; private set; } = new();

    public string url => $"ui://BattleAdsUI/AdsIcon{iconId}";

    public string localizedName => LocalizedUtils.StringForKey(name);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        lockDesc = parameters.stringValue("lockDesc", desc);
        activeType = parameters.stringValue("activeType", BattleAdsActiveType.Normal);
        propertyType = parameters.stringValue("propertyType", null);
        duration = parameters.floatValue("duration");
        freeDuration = parameters.floatValue("freeDuration");
        maxDuration = parameters.floatValue("maxDuration");
        needActiveCount = parameters.intValue("needActiveCount");
        iconId = parameters.intValue("icon", id);
        freeCount = parameters.intValue("freeCount");
        shareFree = parameters.boolValue("shareFree");
        resetFree = parameters.boolValue("resetFree");
        upgrade = parameters.objectValueByDict<BattleAdsUpgradeConfig>("upgrade");
    }
}

public static class BattleAdsActiveType
{
    /// <summary>Runs for its time.</summary>
    public const string Normal = "normal";

    /// <summary>Runs while enough normal ones do.</summary>
    public const string Special = "special";

    /// <summary>Runs for its time, and has a button and a window of its own.</summary>
    public const string Speedup = "speedup";
}
