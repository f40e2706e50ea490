namespace Game.Events;

/// <summary>An extra reward for each purchase of one gem pack.</summary>
public sealed partial class HDGemRewardConfig : HDClaimConfig
{
    /// <summary>How many purchases count in a run.</summary>
    [Read] public int limit { get; private set; }

    /// <summary>The id of the store's product; 0 for any.</summary>
    [Read] public int shopProductId { get; private set; }
}

/// <summary>How often the player has bought the pack in this run, and how many extra rewards he has claimed.</summary>
public sealed partial class HDGemRewardData : HDClaimData<HDGemRewardConfig>
{
    /// <summary>The number of extra rewards that the player has claimed.</summary>
    [Saved("l")] public int limit { get; private set; }

    public List<int> iapOrderIds { get; private set; } = [];

    public ShopProductData? productData => ShopProductDataHandler.Instance.dataRoot?.getData(config.shopProductId);

    public int remainCount => config.limit - count;

    public override string redPointKey => $"{parent.redPointKey}GemReward{id}";

    public override string taskDesc => LocalizedUtils.Format("充值{0}档位宝石", productData?.priceText ?? "");

    public override string desc => LocalizedUtils.Format("充值{0}档位宝石额外赠送", productData?.priceText ?? "");

    protected override bool IsEarned => limit < count;

    /// <returns>Whether the purchase counts.</returns>
    public bool addIAPInstance(IAPInstance order)
    {
        if (remainCount <= 0 || config.shopProductId > 0 && productData?.config.ProductIdentifier != order.productId)
            return false;

        SetCount(count + 1);
        iapOrderIds.Add(order.orderId);
        checkAddStatus();
        return true;
    }

    public override bool claim()
    {
        if (!IsReady)
            return false;

        limit = Math.Min(limit + 1, config.limit);
        status = limit == config.limit ? HDClaimStatus.Claim : IsEarned ? HDClaimStatus.Complete : HDClaimStatus.None;
        return true;
    }

    public override void reset()
    {
        (limit, iapOrderIds) = (0, []);
        base.reset();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["iapids"] = iapOrderIds.Cast<object?>().ToList();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        iapOrderIds = parameters.intListValue("iapids") ?? [];
    }
}
