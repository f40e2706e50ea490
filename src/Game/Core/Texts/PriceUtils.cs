namespace Game.Core;

/// <summary>Prices of purchases. They are always in play money, never in a real currency.</summary>
public static class PriceUtils
{
    /// <summary>The ISO code that is reserved for tests.</summary>
    public const string PlayMoney = "XTS";

    public static string currentyCurrencyCode => PlayMoney;

    /// <summary>The text before the number.</summary>
    public static string Symbol => LocalizedUtils.StringForKey("戏银") + " ";

    public static string formatPrice(double price) => Symbol + ObjectConvert.toString(price, null);
}
