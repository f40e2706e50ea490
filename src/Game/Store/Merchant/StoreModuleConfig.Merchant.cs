namespace Game.Store;

/// <summary>The keys of a shelf of type "dashu".</summary>
partial class StoreModuleConfig
{
    /// <summary>As a name: the shelf is called after the arena's theme.</summary>
    public const string PvPThemeTitle = "<PvPThemeTitle>";

    /// <summary>The <see cref="UpdateTimeType"/> by which the counts of paid refreshes return to 0.</summary>
    public int refreshAdRefreshType { get; private set; }

    /// <summary>Paid refreshes in such a period.</summary>
    public int maxRefreshCount { get; private set; }

    public Dictionary<int, DashuPoolConfig> pools { get; private set; } = [];

    public Dictionary<int, DashuSlotConfig> slots { get; private set; } = [];

    /// <summary>The prices of <see cref="refreshHonorCost"/> are paid in gold.</summary>
    public bool useGoldToRefresh { get; private set; }

    /// <summary>By the number of such refreshes so far; the last price repeats.</summary>
    public List<double> refreshHonorCost { get; private set; } = [];

    /// <summary>Likewise. A price of 0 is a tea break.</summary>
    public List<double> refreshGemCost { get; private set; } = [];

    /// <summary>The refresh that follows a new version of the goods also renews their limits.</summary>
    public bool refreshByVersion { get; private set; }

    /// <summary>Each refresh switches between the items' first and second price.</summary>
    public bool toggleCostWhenRefresh { get; private set; }

    /// <summary>Eight hours away earn a free refresh.</summary>
    public bool canOfflineRefresh { get; private set; }

    private void ReadMerchant(Dictionary<string, object?>? parameters)
    {
        refreshAdRefreshType = parameters.intValue("refreshAdRefreshType");
        maxRefreshCount = parameters.intValue("maxRefreshCount", int.MaxValue);
        pools = parameters.objectDictValueByDict<DashuPoolConfig>("pool");
        slots = parameters.objectDictValueByDict<DashuSlotConfig>("slot");
        useGoldToRefresh = parameters.boolValue("useGoldToRefresh");
        refreshHonorCost = parameters.doubleListValue("refreshHonorCost");
        refreshGemCost = parameters.doubleListValue("refreshGemCost");
        refreshByVersion = parameters.boolValue("refreshByVersion");
        toggleCostWhenRefresh = parameters.boolValue("toggleCostWhenRefresh");
        canOfflineRefresh = parameters.boolValue("canOfflineRefresh");
    }
}
