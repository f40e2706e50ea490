namespace Game.Store;

/// <summary>All products of the till. Each feature has a file of its own in content/config/Store/shopProduct.</summary>
public sealed partial class ShopProductDataHandler : SimpleDataHandler<ShopProductConfigRoot, ShopProductDataRoot, ShopProductDataHandler>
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
}

public sealed class ShopProductDataRoot : SimpleDataRoot<ShopProductConfig, ShopProductData, ShopProductConfigRoot>;
