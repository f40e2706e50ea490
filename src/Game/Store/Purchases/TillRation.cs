namespace Game.Store;

/// <summary>The daily limit of the till for all products together. Their worth is counted in gems.</summary>
public sealed class TillRation : NSConfigObject
{
    private int perDay, worthPerCoin;
    private Dictionary<int, int> worthByProduct = [];

    /// <summary>For tests that buy more in a day than a player may.</summary>
    public static bool IsSwitchedOff { get; set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        perDay = parameters.intValue("perDay");
        worthPerCoin = parameters.intValue("worthPerCoin");
        worthByProduct = parameters.intDictValue("worth");
    }

    public bool Allows(ShopProductConfig product, IEnumerable<ShopProductConfig> boughtToday) =>
        IsSwitchedOff || boughtToday.Append(product).Sum(WorthOf) <= perDay;

    /// <summary>Whether the product uses up a whole day's ration.</summary>
    public bool IsWholeDay(ShopProductConfig product) => WorthOf(product) == perDay;

    /// <summary>At most a day's ration, so that every product can be bought.</summary>
    private int WorthOf(ShopProductConfig product) =>
        Math.Min(perDay, worthByProduct.GetValueOrDefault(product.id, (int)Math.Round(product.Price) * worthPerCoin));
}
