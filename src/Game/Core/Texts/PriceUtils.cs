namespace Game.Core;

/// <summary>Prices in the money of the player's store.</summary>
public static class PriceUtils
{
    public static string currentyCurrencyCode { get; set; } = "TWD";

    public static string formatPrice(double price)
    {
        var sign = currentyCurrencyCode switch { "CNY" => "¥", "TWD" => "$", _ => "" };
        return sign + ObjectConvert.toString(price, null);
    }
}
