namespace Game.Store;

/// <summary>The part of a shelf of type "dashu".</summary>
partial class StoreModuleConfig
{
    /// <summary>As a shelf's name, this stands for the arena's theme.</summary>
    public const string PvPThemeTitle = "<PvPThemeTitle>";

    /// <summary>The <see cref="UpdateTimeType"/> at which the numbers of paid refreshes are reset.</summary>
    [Read] public UpdateTimeType refreshAdRefreshType { get; private set; }

    /// <summary>Largest number of paid refreshes in such a period.</summary>
    [Read] public int maxRefreshCount { get; private set; } = int.MaxValue;

    [Read("pool")] public Dictionary<int, DashuPoolConfig> pools { get; private set; } = [];

    [Read("slot")] public Dictionary<int, DashuSlotConfig> slots { get; private set; } = [];

    /// <summary>Whether the prices of <see cref="refreshHonorCost"/> are in gold.</summary>
    [Read] public bool useGoldToRefresh { get; private set; }

    /// <summary>The prices by the number of such refreshes so far; the last one is repeated.</summary>
    [Read] public List<double> refreshHonorCost { get; private set; } = [];

    /// <summary>The same for gems. A price of 0 is a tea break.</summary>
    [Read] public List<double> refreshGemCost { get; private set; } = [];

    /// <summary>Whether the refresh after a new version of the pools also resets the limits.</summary>
    [Read] public bool refreshByVersion { get; private set; }

    /// <summary>Whether each refresh switches between the items' two ways to pay.</summary>
    [Read] public bool toggleCostWhenRefresh { get; private set; }

    /// <summary>Whether an absence of eight hours gives a free refresh.</summary>
    [Read] public bool canOfflineRefresh { get; private set; }
}
