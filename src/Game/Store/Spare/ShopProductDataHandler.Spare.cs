namespace Game.Store;

partial class ShopProductDataHandler
{
    public ShopProductData? getShopProductData(string type) => dataRoot.dataList.Find(product => product.config.Type == type);

    /// <summary>The smallest product of the type that gives more than the missing amount; else the largest.</summary>
    public ShopProductConfig? getConfigData(string type, long lackCount)
    {
        var rows = configRoot.getConfigsByType(type);
        return rows.Find(row => row.RewardKeyCount?.Count > lackCount) ?? rows.LastOrDefault();
    }
}
