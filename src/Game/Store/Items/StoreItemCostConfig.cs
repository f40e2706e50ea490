namespace Game.Store;

/// <summary>A way to pay for an item. Its id is 1 for the item's first way and 2 for its second.</summary>
public sealed partial class StoreItemCostConfig : NSConfigObject
{
    /// <summary>One of <see cref="StoreCostType"/>.</summary>
    [Read] public string costType { get; private set; } = StoreCostType.Normal;

    /// <summary>The scene of the tea break that pays.</summary>
    [Read] public string? scene { get; private set; }

    /// <summary>Whether the price grows with the stage at which the item was drawn.</summary>
    [Read] public bool multiplyStage { get; private set; }

    /// <summary>0 if there is none, -1 for an unknown name.</summary>
    public int resourceType { get; private set; }

    /// <summary>The price by the number of purchases in this period; the last one is repeated. Never empty.</summary>
    public List<double> costList { get; private set; } = [0];

    [Read] public double costExtra { get; private set; }

    [Read] public double costRate { get; private set; } = 1;

    [Read] public int shopProductId { get; private set; }

    [Read] public StoreItemLimitConfig limit { get; private set; } = new();

    [Read] public string? btnTitle { get; private set; }

    [Read] public string? desc { get; private set; }

    public double cost => costList[0];

    public ShopProductConfig? shopProduct => ShopProductDataHandler.Instance.configRoot?.getConfig(shopProductId);

    public void setId(int id) => this.id = id;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        if (parameters.stringValue("resourceType", null) is { Length: > 0 } key)
            resourceType =
                Resource.Ids.TryGetValue(key, out var known) ? known : Resource.GetByMailIds.GetValueOrDefault(key, IC.NotFound);
        costList = parameters?.GetValueOrDefault("cost") is List<object?> prices
            ? prices.Count > 0 ? parameters.doubleListValue("cost") : [0]
            : [parameters.doubleValue("cost")];
    }
}

public static class StoreCostType
{
    /// <summary>With a resource.</summary>
    public const string Normal = "normal";

    /// <summary>With a tea break.</summary>
    public const string Ads = "ads";

    /// <summary>At the till.</summary>
    public const string IAP = "iap";
}
