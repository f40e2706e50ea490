namespace Game.Social;

/// <summary>The clan's store. The ids of shelves, and of the items on a shelf, run from 0 without gaps.</summary>
public sealed partial class ClanStoreConfig : NSConfigObject
{
    [Read] public Dictionary<int, ClanStoreModuleConfig> storeModules { get; private set; } = [];
}

/// <summary>A shelf, which is refilled on its own schedule.</summary>
public sealed partial class ClanStoreModuleConfig : NSConfigObject
{
    [Read] public Dictionary<int, ClanStoreItemConfig> storeItems { get; private set; } = [];

    [Read] public UpdateTimeType refreshType { get; private set; }

    [Read] public string? moduleName { get; private set; }

    [Read] public int bgType { get; private set; }
}

public sealed partial class ClanStoreItemConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    [Read] public int cost { get; private set; }

    /// <summary>Number of purchases until the shelf is refilled.</summary>
    [Read] public int maxCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        reward = new SimpleRewardListConfig(parameters.dictionaryValue("reward"));
}
