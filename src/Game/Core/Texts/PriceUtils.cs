namespace Game.Core;

/// <summary>Prices at the till. It takes play money only, so no price ever shows a real currency.</summary>
public static class PriceUtils
{
    /// <summary>The ISO code that is set aside for money that is none.</summary>
    public const string PlayMoney = "XTS";

    public static string currentyCurrencyCode => PlayMoney;

    /// <summary>What stands before the number.</summary>
    public static string Symbol => LocalizedUtils.StringForKey("戏银") + " ";

    public static string formatPrice(double price) => Symbol + ObjectConvert.toString(price, null);
}
