namespace Game.Store;

public sealed class BattleAdsConfigRoot : SimpleConfigRoot<BattleAdsConfig>;

/// <summary>A battle bonus: the raised property, the duration, and the number of free uses.</summary>
public sealed partial class BattleAdsConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    /// <summary>The description of a special bonus while it is off.</summary>
    public string? lockDesc { get; private set; }

    /// <summary>One of <see cref="BattleAdsActiveType"/>.</summary>
    [Read] public string activeType { get; private set; } = BattleAdsActiveType.Normal;

    /// <summary>The hero's property that is raised.</summary>
    [Read] public string? propertyType { get; private set; }

    /// <summary>Seconds for a tea break.</summary>
    [Read] public float duration { get; private set; }

    /// <summary>Seconds for a free use.</summary>
    [Read] public float freeDuration { get; private set; }

    /// <summary>Limit of the remaining time in seconds.</summary>
    [Read] public float maxDuration { get; private set; }

    /// <summary>Number of normal bonuses that a special one needs.</summary>
    [Read] public int needActiveCount { get; private set; }

    public int iconId { get; private set; }

    [Read] public int freeCount { get; private set; }

    /// <summary>Whether a free use also counts for all other bonuses that share.</summary>
    [Read] public bool shareFree { get; private set; }

    /// <summary>Whether the free uses are restored each day.</summary>
    [Read] public bool resetFree { get; private set; }

    [Read] public BattleAdsUpgradeConfig upgrade { get; private set; } = new();

    public string url => $"ui://BattleAdsUI/AdsIcon{iconId}";

    public string localizedName => LocalizedUtils.StringForKey(name);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        lockDesc = parameters.stringValue("lockDesc", desc);
        iconId = parameters.intValue("icon", id);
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
