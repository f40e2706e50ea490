namespace Game.Store;

/// <summary>What the till hands out in one day, all products together. Worth is counted in gems.</summary>
public sealed class TillRation : NSConfigObject
{
    private int perDay, worthPerCoin;
    private Dictionary<int, int> worthByProduct = [];

    /// <summary>For tests that buy more in a day than a player may.</summary>
    public static bool IsSwitchedOff { get; set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        perDay = parameters.intValue("perDay");
        worthPerCoin = parameters.intValue("worthPerCoin");
        worthByProduct = parameters.intDictValue("worth");
    }

    public bool Allows(ShopProductConfig product, IEnumerable<ShopProductConfig> boughtToday) =>
        IsSwitchedOff || boughtToday.Append(product).Sum(WorthOf) <= perDay;

    /// <summary>Nothing else can be bought on the day of this product.</summary>
    public bool IsWholeDay(ShopProductConfig product) => WorthOf(product) == perDay;

    /// <summary>Never more than a whole day's ration, so that each product can be had.</summary>
    private int WorthOf(ShopProductConfig product) =>
        Math.Min(perDay, worthByProduct.GetValueOrDefault(product.id, (int)Math.Round(product.Price) * worthPerCoin));
}
