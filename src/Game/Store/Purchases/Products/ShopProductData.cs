namespace Game.Store;

/// <summary>The player's number of purchases of a product.</summary>
public sealed partial class ShopProductData : UnitSimpleData<ShopProductConfig>
{
    public int productId => config.ProductId;

    [Saved] public int currentCount { get; set; }

    public string priceText => config.getProductPrice();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("productId", productId);
        return base.toCacheData();
    }
}
