namespace Game.Store;

/// <summary>All products of the till. Each feature has a file of its own in content/config/Store/shopProduct.</summary>
public sealed class ShopProductDataHandler : SimpleDataHandler<ShopProductConfigRoot, ShopProductDataRoot, ShopProductDataHandler>
{
    public override string module => "shopProduct";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    /// <summary>The products in the form for the till.</summary>
    public List<Dictionary<string, object?>> iapProductConfigs =>
    [
        .. (configRoot?.configList ?? []).Where(static row => row.ProductIdentifier != "").OrderBy(static row => row.Order)
            .Select(static row => new Dictionary<string, object?>
            {
                ["productIdentifier"] = row.ProductIdentifier, ["productType"] = row.ProductType, ["title"] = row.Title,
                ["price"] = row.Price,
            }),
    ];

    public ShopProductData? getShopProductData(string type) => dataRoot.dataList.Find(product => product.config.Type == type);

    /// <summary>The smallest product of the type that gives more than the missing amount; else the largest.</summary>
    public ShopProductConfig? getConfigData(string type, long lackCount)
    {
        var rows = configRoot.getConfigsByType(type);
        return rows.Find(row => row.RewardKeyCount?.Count > lackCount) ?? rows.LastOrDefault();
    }
}

public sealed class ShopProductDataRoot : SimpleDataRoot<ShopProductConfig, ShopProductData, ShopProductConfigRoot>;
