namespace Game.Store;

/// <summary>The part of a shelf of type "dashu".</summary>
partial class StoreModuleConfig
{
    /// <summary>As a shelf's name, this stands for the arena's theme.</summary>
    public const string PvPThemeTitle = "<PvPThemeTitle>";

    /// <summary>The <see cref="UpdateTimeType"/> at which the numbers of paid refreshes are reset.</summary>
    public int refreshAdRefreshType { get; private set; }

    /// <summary>Largest number of paid refreshes in such a period.</summary>
    public int maxRefreshCount { get; private set; }

    public Dictionary<int, DashuPoolConfig> pools { get; private set; } = [];

    public Dictionary<int, DashuSlotConfig> slots { get; private set; } = [];

    /// <summary>Whether the prices of <see cref="refreshHonorCost"/> are in gold.</summary>
    public bool useGoldToRefresh { get; private set; }

    /// <summary>The prices by the number of such refreshes so far; the last one is repeated.</summary>
    public List<double> refreshHonorCost { get; private set; } = [];

    /// <summary>The same for gems. A price of 0 is a tea break.</summary>
    public List<double> refreshGemCost { get; private set; } = [];

    /// <summary>Whether the refresh after a new version of the pools also resets the limits.</summary>
    public bool refreshByVersion { get; private set; }

    /// <summary>Whether each refresh switches between the items' two ways to pay.</summary>
    public bool toggleCostWhenRefresh { get; private set; }

    /// <summary>Whether an absence of eight hours gives a free refresh.</summary>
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
