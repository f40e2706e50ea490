namespace Game.Store;

/// <summary>The player's number of purchases of a product.</summary>
public sealed class ShopProductData : UnitSimpleData<ShopProductConfig>
{
    public int productId => config.ProductId;

    public int currentCount { get; set; }

    public string priceText => config.getProductPrice();

    /// <summary>True while the product has a limit that is not reached yet.</summary>
    public bool checkReachLimit() => currentCount < config.LimitCount;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("productId", productId);
        cacheData.setInt("currentCount", currentCount);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        currentCount = parameters.intValue("currentCount");
    }
}
