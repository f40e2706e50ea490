namespace Game.Store;

/// <summary>A way to pay for an item, with the used part of its limit.</summary>
public sealed class StoreItemCostData : UnitSimpleData<StoreItemCostConfig>, IUpdateTimeObject
{
    public StoreItemLimitData limit { get; } = new();

    /// <summary>Plays the tea break of an "ads" cost. Set by the main screen.</summary>
    public AdsUtils? adsUtil { get; set; }

    public string costType => config.costType;

    public string? scene => config.scene;

    public int resourceType => config.resourceType;

    public int shopProductId => config.shopProductId;

    public ShopProductConfig? shopProduct => config.shopProduct;

    public int costIndex => limit.curCount;

    /// <summary>The list price of the next purchase. The charged price is <see cref="StoreItemData.PriceOf"/>.</summary>
    public double cost => config.costList[Math.Min(costIndex, config.costList.Count - 1)];

    public bool isKeyCost => costType == StoreCostType.Normal && Resource.isKey(resourceType);

    public bool isGemCost => costType == StoreCostType.Normal && resourceType == Resource.Gem;

    public void purchase() => limit.onPurchase();

    public bool resetLimit(EducationData educationData) => limit.reset(educationData);

    public void initByEducationData(EducationData educationData) => limit.initByEducationData(educationData);

    public bool updateByNtpTime(int ntpTime) => limit.updateByNtpTime(ntpTime);

    public override void clean() => limit.clean();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["limit"] = limit.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters) => id = config.id;

    protected override void Load(Dictionary<string, object?>? saved) => limit.reloadData(saved.dictionaryValue("limit"), config.limit);
}
