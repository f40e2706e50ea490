namespace Game.Store;

/// <summary>The products of all features.</summary>
public sealed partial class ShopProductConfigRoot : SimpleConfigRoot<ShopProductConfig>
{
    public TillRation Ration { get; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Ration.initialize(parameters.dictionaryValue("ration"));
    }

    public ShopProductConfig? getConfigByType(string type) => configList.Find(row => row.Type == type);

    /// <summary>The row that the order names, else the first one with this identifier.</summary>
    public ShopProductConfig? getConfigByIdentifier(IAPInstance? order, string? identifier) =>
        (order?.extraParam is ['{', ..] extra ? getConfig(JsonParse.DeserializeObject(extra).intValue("shopProductId")) : null)
        ?? getConfigByIdentifier(identifier);

    public ShopProductConfig? getConfigByIdentifier(string? identifier) => configList.Find(row => row.ProductIdentifier == identifier);

    public ShopProductConfig? getConfigByRawIdentifier(string raw) => configList.Find(row => row.rawProductIdentifier == raw);

    /// <summary>The visible ones, in their order.</summary>
    public List<ShopProductConfig> getConfigsByType(string type) =>
        [.. configList.Where(row => row.Visible && row.Type == type).OrderBy(static row => row.Order)];
}
