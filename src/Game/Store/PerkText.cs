using System.Globalization;

namespace Game.Store;

/// <summary>Fills the value of a perk into its sentence, for VIP levels and patron cards.</summary>
public static class PerkText
{
    /// <summary>Fills "[value]", "[valueCount]", "[value%]", "[value0.0%]" and "[valueTime]", or the same with another name.</summary>
    public static string Fill(string text, double value, string name = "value") => text
        .Replace($"[{name}Count]", Math.Round(value).ToString(CultureInfo.InvariantCulture))
        .Replace($"[{name}]", ObjectConvert.toMPString(value))
        .Replace($"[{name}%]", string.Create(CultureInfo.InvariantCulture, $"{value * 100:0}%"))
        .Replace($"[{name}0.0%]", string.Create(CultureInfo.InvariantCulture, $"{value * 100:0.0}%"))
        .Replace($"[{name}Time]", DateTimeFormatter.Default.GetFormatString((int)value));
}
