namespace Game.Store;

/// <summary>An item of the store: its rewards, and one or two ways to pay for it.</summary>
public sealed partial class StoreItemConfig : NSConfigObject
{
    /// <summary>The layouts of items' cards, by "showType".</summary>
    public static readonly IReadOnlyDictionary<int, string> ShowUrlDict = new Dictionary<int, string>
    {
        [1] = "ui://j3wc3jolr6802h",
        [4] = "ui://j3wc3jolcs1b47",
        [5] = "ui://j3wc3jolthhl2j",
        [6] = "ui://j3wc3jolthhl2v",
        [7] = "ui://j3wc3jolnfuh3t",
        [9] = "ui://j3wc3jolie5k4a",
        [10] = "ui://j3wc3jolk7hc4t",
        [11] = "ui://j3wc3jolfuj755",
    };

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public string? slogan { get; private set; }

    /// <summary>A label such as "gemAds", by which inner arts recognise it.</summary>
    [Read] public string? type { get; private set; }

    public string showUrl { get; private set; } = "";

    /// <summary>The address of the large picture on its card; null for an item that is shown in its reward cell.</summary>
    [Read("picture")] public string? Picture { get; private set; }

    /// <summary>The page of the card's background.</summary>
    [Read] public int bgType { get; private set; }

    /// <summary>Whether the card is hidden while the current price is sold out.</summary>
    [Read] public bool disappearWhenExhaust { get; private set; }

    [Read] public StoreItemAppearanceConfig appearance { get; private set; } = new();

    public StoreItemCostConfig cost { get; private set; } = new();

    public StoreItemCostConfig? cost2 { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    [Read] public int vipPoint { get; private set; }

    /// <summary>The chest that it sells; null for other items.</summary>
    public ChestConfig? chestConfig { get; private set; }

    /// <summary>Number of chests in a purchase.</summary>
    public int chestCount { get; private set; }

    /// <summary>Daily limit of chests through this item and its other item; 0 for none.</summary>
    [Read] public int chestLimit { get; private set; }

    /// <summary>Used while the item's level has no entry in <see cref="level"/>.</summary>
    [Read] public int defaultLevel { get; private set; }

    [Read] public Dictionary<int, StoreItemLevelConfig> level { get; private set; } = [];

    public bool existLevel { get; private set; }

    /// <summary>Whether a purchase needs a confirmation in the purchase window.</summary>
    public bool needConfirmWindow { get; private set; }

    /// <summary>A second item that shares this one's chest limit and wish; -1 for none.</summary>
    [Read("otherItem")] public int otherItemId { get; private set; } = IC.NotFound;

    /// <summary>Whether it is a pack of gems, whose first purchases of a month are doubled.</summary>
    [Read] public bool isGem { get; private set; }

    [Read("guarantee")] public int guaranteeId { get; private set; } = IC.NotFound;

    public StoreGuaranteeConfig? guaranteeConfig { get; private set; }

    /// <summary>The number of chests for which a purchase counts in the guarantee.</summary>
    public int guaranteeCount { get; private set; }

    /// <summary>Its group on a shelf of themes: "fist", "sword", "blade" or "stick".</summary>
    [Read] public string? theme { get; private set; }

    public StoreItemWishConfig? wish { get; private set; }

    /// <summary>Whether it belongs to one of the merchant's pools.</summary>
    public bool isDashuItem { get; internal set; }

    public void setId(int id) => this.id = id;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        showUrl = ShowUrlDict.GetValueOrDefault(parameters.intValue("showType", 1))
            ?? throw new InvalidDataException($"store item {id} has a showType without a card");
        cost = ReadCost(parameters, "cost", 1);
        cost2 = parameters?.GetValueOrDefault("cost2") is Dictionary<string, object?> ? ReadCost(parameters, "cost2", 2) : null;
        if (parameters.boolValue("isChest"))
            ReadChest();
        existLevel = parameters.dictionaryValue("level") != null;
        needConfirmWindow = parameters.boolValue("needConfirmWindow", cost.costType == StoreCostType.Normal);
        wish = parameters?.ContainsKey("wish") == true ? parameters.objectValue<StoreItemWishConfig>("wish") : null;
    }

    internal void Link(StoreGuaranteeConfig? guarantee)
    {
        if (guarantee == null)
            return;

        guaranteeConfig = guarantee;
        guarantee.itemList.Add(this);
        guaranteeCount = reward.Where(one => one.rewardType == SimpleRewardType.Chest && one.rewardId == guarantee.chestId)
            .Sum(static one => (int)one.count);
    }

    private static StoreItemCostConfig ReadCost(Dictionary<string, object?>? parameters, string key, int id)
    {
        var cost = parameters.objectValueByDict<StoreItemCostConfig>(key);
        cost.setId(id);
        return cost;
    }

    private void ReadChest()
    {
        if (reward.count == 0)
            throw new InvalidDataException($"store item {id} is a chest without a reward");

        chestConfig = ChestDataHandler.Instance.configRoot?.getConfig(reward[0].rewardId);
        chestCount = (int)reward[0].count;
    }
}

public sealed class StoreItemAppearanceConfig : NSConfigObject;

/// <summary>Name and rewards of an item at one of its levels.</summary>
public sealed partial class StoreItemLevelConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    [Read] public string? slogan { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}
