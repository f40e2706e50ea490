using System.Globalization;
using System.Text.RegularExpressions;

namespace Game.Store;

public sealed record ShopLevelRewardConfig(int Level, int RewardId);

/// <summary>A product of the till with its displayed price. All prices are in play money.</summary>
public sealed partial class ShopProductConfig : NSConfigObject
{
    /// <summary>The number that features use: the row's id, unless the row sets another one.</summary>
    public int ProductId { get; private set; }

    /// <summary>Determines the feature that sells it: see <see cref="ShopProductType"/>.</summary>
    [Read("type")] public string Type { get; private set; } = "";

    [Read("order")] public int Order { get; private set; }

    [Read("visible")] public bool Visible { get; private set; }

    [Read("costId")] public int CostId { get; private set; }

    [Read("rewardId")] public int RewardId { get; private set; }

    [Read("title")] public string? Title { get; private set; }

    [Read("desc")] public string? Desc { get; private set; }

    [Read("price")] public float Price { get; private set; }

    /// <summary>The selling feature gives them with the product.</summary>
    [Read("vipPoint")] public int VipPoint { get; private set; }

    [Read("url")] public string? Url { get; private set; }

    [Read("bonus")] public float Bonus { get; private set; }

    /// <summary>0 for none.</summary>
    [Read("limitCount")] public int LimitCount { get; private set; }

    [Read("productIdentifier")] public string? rawProductIdentifier { get; private set; }

    /// <summary>Its name for till and server; empty for a row that is not sold.</summary>
    public string ProductIdentifier { get; private set; } = "";

    /// <summary>0 for consumables, 1 for permanent products, 2 for subscriptions.</summary>
    [Read("productType")] public int ProductType { get; private set; }

    public Dictionary<int, ShopLevelRewardConfig> LevelRewards { get; private set; } = [];

    /// <summary>The parameter of an order that identifies exactly this row.</summary>
    public string ExtraParam => JsonParse.SerializeObject(new Dictionary<string, object?> { ["shopProductId"] = id });

    public ObjectKeyCount? RewardKeyCount => RewardDataHandler.Instance.getFirstReward(RewardId);

    public string localizedPriceString => PriceUtils.formatPrice((double)(decimal)Price);

    private TillProduct? AtTill => StoreManager.Instance.GetProduct(ProductIdentifier);

    [GeneratedRegex(@"[\d\.,]+")]
    private static partial Regex Number { get; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        ProductId = parameters.intValue("productId", id);
        ProductIdentifier =
            string.IsNullOrEmpty(rawProductIdentifier) ? "" : $"{CommonConfig.GooglePlayPackageName}.{rawProductIdentifier}";
        LevelRewards = parameters.intDictValue("levelRewards")
            .ToDictionary(static row => row.Key, static row => new ShopLevelRewardConfig(row.Key, row.Value));
    }

    /// <summary>"戲銀 4.99".</summary>
    public string getProductPrice() => AtTill?.PriceText ?? localizedPriceString;

    public float getProductPriceNumber() => (float?)AtTill?.Price ?? Price;

    public string getProductPriceSymbol() => PriceUtils.Symbol;

    /// <summary>The multiplied price as a whole number, for a price that is struck out.</summary>
    public string getProductPriceByRate(double rate) => $"{getProductPriceSymbol()}{(int)(getProductPriceNumber() * rate)}";

    /// <summary>Another price in the same format.</summary>
    public string formatAnotherPrice(decimal price) => Number.Replace(getProductPrice(), number =>
    {
        var decimals = number.Value.IndexOf('.') is >= 0 and var point ? number.Length - point - 1 : 0;
        return price.ToString($"F{decimals}", CultureInfo.InvariantCulture);
    }, count: 1);
}
