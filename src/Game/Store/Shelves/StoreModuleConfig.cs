namespace Game.Store;

/// <summary>A shelf with fixed items, or with the merchant's slots and pools.</summary>
public sealed partial class StoreModuleConfig : NSConfigObject
{
    private List<int> itemIds = [];

    [Read] public string? name { get; private set; }

    /// <summary>The layout of a shelf of themes.</summary>
    [Read] public int showType { get; private set; }

    /// <summary>One of <see cref="StoreModuleType"/>.</summary>
    [Read] public string type { get; private set; } = StoreModuleType.Normal;

    /// <summary>One of <see cref="StoreColumnType"/>.</summary>
    [Read] public string columnType { get; private set; } = StoreColumnType.Large;

    [Read] public bool canFreeAds { get; private set; }

    /// <summary>Number of purchases a day for which a tea break is offered instead of the price; -1 for none.</summary>
    [Read] public int limitBuyCountByDayAds { get; private set; } = IC.NotFound;

    /// <summary>The <see cref="UpdateTimeType"/> of its refreshes.</summary>
    public UpdateTimeType refreshType { get; private set; }

    /// <summary>Seconds, if it refreshes by an interval.</summary>
    [Read] public int interval { get; private set; }

    public List<StoreItemConfig> normalItemList { get; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        refreshType =
            (UpdateTimeType)parameters.intValue("refreshType", type == StoreModuleType.Dashu ? (int)UpdateTimeType.Day : (int)UpdateTimeType.None);
        if (type != StoreModuleType.Dashu)
            itemIds = parameters.intListValue("item");
    }

    internal void Link(StoreConfigRoot root)
    {
        foreach (var itemId in itemIds)
        {
            if (root.getConfig(itemId) is { } item)
                normalItemList.Add(item);
            else
                Log.Error($"不存在id为{itemId}的商品");
        }
    }
}

public static class StoreModuleType
{
    public const string Normal = "normal";
    public const string Chest = "chest";
    public const string Dashu = "dashu";
    public const string Gem = "gem";
    public const string Theme = "theme";
}

public static class StoreColumnType
{
    public const string Large = "large";
    public const string small = "small";
}
