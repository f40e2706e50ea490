namespace Game.Store;

/// <summary>
/// The player's data for an item: the current way to pay, the price, and the number of purchases.
/// </summary>
public sealed partial class StoreItemData : UnitSimpleData<StoreItemConfig>, IUpdateTimeObject
{
    /// <summary>The number of stages by which <see cref="lastDrawStage"/> exceeds the player's best stage.</summary>
    public const int DrawStageLead = 200;

    private const int DoubledPurchases = 3;

    /// <summary>A second total, kept for the programs that read it from the same save. Purchases never change it.</summary>
    private int totalPurchaseCount2;

    public event Action<StoreItemData, StoreItemCostData>? purchaseEvent;

    public event Action? purchasingStateChangeEvent, halfCostChangeEvent, updateDazeGemRateAction;

    public event Action<StoreItemData>? costLimitStatusChangeEvent, changeOpenChestCountEvent;

    public event Action<StoreItemData>? resetDoubleRewardEvent, updateLevelAction;

    public StoreItemCostData cost { get; } = new();

    public StoreItemCostData? cost2 { get; private set; }

    public List<StoreItemCostData> costList { get; private set; } = [];

    /// <summary>1 or 2 forces that way to pay; with -1, <see cref="getCurCost"/> chooses.</summary>
    [Saved] public int costIndex { get; private set; } = IC.NotFound;

    public int totalPurchaseCount { get; private set; }

    /// <summary>Not saved: the code that raises it does so at each start.</summary>
    public int level { get; private set; }

    [Saved("cdc")] public int curDoubleRewardCount { get; set; }

    /// <summary>The stage from which a price that grows with the stages is computed.</summary>
    [Saved("ld")] public int lastDrawStage { get; set; } = IC.NotFound;

    /// <summary>Whether its theme limits have been initialised.</summary>
    [Saved("hi")] public bool hasInit { get; private set; }

    /// <summary>The last shelf that contained it.</summary>
    public StoreModuleData? moduleData { get; internal set; }

    /// <summary>The factor on gem prices by VIP; 0 for none.</summary>
    public float dazeGemRate { get; private set; }

    public bool isHalfCost { get; set => Watched.Set(ref field, value, halfCostChangeEvent); }

    public bool isPurchasing { get; set => Watched.Set(ref field, value, purchasingStateChangeEvent); }

    /// <summary>What the chests hold for which he is paying.</summary>
    public SimpleRewardListConfig? lastChestReward { get; set; }

    public bool canFreeAds => moduleData?.config.canFreeAds ?? false;

    public int limitBuyCountByDayAds => moduleData?.config.limitBuyCountByDayAds ?? IC.NotFound;

    public bool containsKeyCost => costList.Exists(static one => one.isKeyCost);

    public bool containsGemCost => costList.Exists(static one => one.isGemCost);

    public int doubleRewardCount => config.isGem ? DoubledPurchases : 0;

    public bool isDoubleReward => curDoubleRewardCount < doubleRewardCount;

    public StoreItemLevelConfig? levelCon =>
        config.level.GetValueOrDefault(level) ?? config.level.GetValueOrDefault(config.defaultLevel);

    public string name => LocalizedUtils.StringForKey(levelCon?.name ?? config.name);

    public string slogan => LocalizedUtils.StringForKey(levelCon?.slogan ?? config.slogan);

    public SimpleRewardListConfig reward => levelCon?.reward ?? config.reward;

    public StoreItemAppearanceConfig appearance => config.appearance;

    public string? type => config.type;

    public bool isDashuItem => config.isDashuItem;

    /// <summary>The first way to pay that the player can afford at its list price and that is not sold out; else the last one.</summary>
    public StoreItemCostData getCurCost(EducationData educationData, int purchaseCount = 1) =>
        costList.Find(one => one.id == costIndex)
        ?? costList.Find(one => !one.limit.inCooldown
            && (one.costType != StoreCostType.Normal
                || educationData.checkResourceEnough(one.resourceType, one.cost * purchaseCount)))
        ?? costList[^1];

    public void setCurCost(int index = IC.NotFound) => costIndex = index;

    /// <summary>The charged price in the cost's resource. Screens show this as well, so that they can't differ from the payment.</summary>
    public double PriceOf(StoreItemCostData costData, int purchaseCount = 1) =>
        // Computed in decimal: 0.8f is a little more than 0.8, so exactly enough gems would be too few.
        PriceBeforePerk(costData, purchaseCount) * (costData.isGemCost && dazeGemRate > 0 ? (double)(decimal)dazeGemRate : 1);

    /// <summary>The price without the VIP discount on gems.</summary>
    public double PriceBeforePerk(StoreItemCostData costData, int purchaseCount = 1)
    {
        var price = costData.cost * (isHalfCost ? 0.5 : 1);
        if (costData.config.multiplyStage)
            price = costData.config.costRate * (costData.config.costExtra + price * (lastDrawStage + 1));
        return price * purchaseCount;
    }

    public void purchase(StoreItemCostData costData, int purchaseCount = 1)
    {
        totalPurchaseCount += purchaseCount;
        costData.purchase();
        purchaseEvent?.Invoke(this, costData);
    }

    public void resetCostLimit(EducationData educationData) => costList.ForEach(one => one.resetLimit(educationData));

    public void initByEducationData(EducationData educationData)
    {
        costList.ForEach(one => one.initByEducationData(educationData));
        hasInit = true;
    }

    public bool HasLevel(int lv) => config.level.ContainsKey(lv);

    /// <returns>Whether it has risen to that level, which also puts it on sale.</returns>
    public bool updateLevel(int lv)
    {
        if (!HasLevel(lv) || lv == level)
            return false;

        level = lv;
        cost.limit.activate();
        updateLevelAction?.Invoke(this);
        return true;
    }

    public void updateDazeGemRate(float rate)
    {
        dazeGemRate = rate;
        updateDazeGemRateAction?.Invoke();
    }

    public void resetDoubleReward()
    {
        curDoubleRewardCount = 0;
        resetDoubleRewardEvent?.Invoke(this);
    }

    public bool updateByNtpTime(int ntpTime) =>
        cost.updateByNtpTime(ntpTime) | (cost2?.updateByNtpTime(ntpTime) ?? false)
        | (wish?.updateByNtpTime(ntpTime) ?? false) | (timeObject?.updateByNtpTime(ntpTime) ?? false);

    public override void clean() => costList.ForEach(static one => one.clean());

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["cost"] = cost.toCacheData();
        cacheData.setDict("cost2", cost2?.toCacheData());
        cacheData.setDict("wish", wish?.toCacheData());
        cacheData.setInt("tpc", totalPurchaseCount);
        cacheData["tpc2"] = totalPurchaseCount2;
        cacheData.setInt("openChestCount", openChestCount);
        cacheData.setInt("targetTime", timeObject?.targetTime ?? 0);
        cacheData.setInt("lv", level);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        totalPurchaseCount = parameters.intValue("tpc", "totalPurchaseCount");
        totalPurchaseCount2 = parameters.intValue("tpc2", totalPurchaseCount);
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        cost.reloadData(saved.dictionaryValue("cost"), config.cost);
        if (config.cost2 != null)
            (cost2 = new()).reloadData(saved.dictionaryValue("cost2"), config.cost2);
        costList = cost2 == null ? [cost] : [cost, cost2];
        foreach (var one in costList)
            one.limit.cooldownStatusChangeEvent += () => costLimitStatusChangeEvent?.Invoke(this);
        LoadChestState(saved);
    }
}
