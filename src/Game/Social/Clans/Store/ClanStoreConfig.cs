namespace Game.Social;

/// <summary>The clan's store. The ids of shelves, and of the items on a shelf, run from 0 without gaps.</summary>
public sealed class ClanStoreConfig : NSConfigObject
{
    public Dictionary<int, ClanStoreModuleConfig> storeModules { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        storeModules = parameters.objectDictValueByDict<ClanStoreModuleConfig>("storeModules");
}

/// <summary>A shelf, which is refilled on its own schedule.</summary>
public sealed class ClanStoreModuleConfig : NSConfigObject
{
    public Dictionary<int, ClanStoreItemConfig> storeItems { get; private set; } = [];

    /// <summary>One of <see cref="UpdateTimeType"/>.</summary>
    public int refreshType { get; private set; }

    public string? moduleName { get; private set; }

    public int bgType { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        storeItems = parameters.objectDictValueByDict<ClanStoreItemConfig>("storeItems");
        refreshType = parameters.intValue("refreshType");
        moduleName = parameters.stringValue("moduleName", null);
        bgType = parameters.intValue("bgType");
    }
}

public sealed class ClanStoreItemConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    public int cost { get; private set; }

    /// <summary>Number of purchases until the shelf is refilled.</summary>
    public int maxCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        reward = new SimpleRewardListConfig(parameters.dictionaryValue("reward"));
        cost = parameters.intValue("cost");
        maxCount = parameters.intValue("maxCount");
    }
}
