using System.Globalization;

namespace Game.Core;

/// <summary>Short forms of large numbers, always with three digits: 1.23K, 45.6M, 1.00AA.</summary>
public static partial class ObjectConvert
{
    private const double WrittenOut = 99999;

    /// <summary>The suffix for each power of ten. After the last one follow pairs of letters: AA, AB, ... AZ, BA.</summary>
    public static readonly Dictionary<int, string> MPDict = new()
    {
        [3] = "K", [6] = "M", [9] = "B", [12] = "T", [15] = "P", [18] = "E", [21] = "Z", [24] = "Y",
    };

    /// <summary>Numbers below <paramref name="cut"/> are written in full.</summary>
    public static string toMPString(object? obj, double cut = 999) => toMPString(toDouble(obj), cut);

    public static string toMPString(double number, double cut = 999)
    {
        if (number < cut)
            return toLong(number).ToString(CultureInfo.InvariantCulture);
        if (!double.IsFinite(number))
            return number.ToString(CultureInfo.InvariantCulture);

        var thousands = Math.Max(0, (int)Math.Log10(number) / 3);
        var suffix = thousands < 9
            ? MPDict.GetValueOrDefault(thousands * 3, "")
            : $"{(char)('A' + (thousands - 9) / 26)}{(char)('A' + (thousands - 9) % 26)}";
        var digits = toString(number / Math.Pow(10, thousands * 3), "");

        // Surplus digits are cut off, not rounded, so that the player never sees more than he has.
        var point = digits.IndexOf('.');
        var whole = point < 0 ? digits : digits[..point];
        var fraction = point < 0 ? "" : digits[(point + 1)..];
        var places = 3 - whole.Length;
        return places <= 0 ? whole + suffix : $"{whole}.{fraction.PadRight(places, '0')[..places]}{suffix}";
    }

    public static string toMPLString(double number) => toMPString(number, WrittenOut);

    public static string toMPNString(double number) => Signed(number);

    private static string Signed<T>(T number) where T : IFloatingPointIeee754<T>
    {
        var sign = number <= T.Epsilon ? '-' : '+';
        var size = double.CreateChecked(T.Ceiling(T.Abs(number)));
        return size < WrittenOut
            ? string.Create(CultureInfo.InvariantCulture, $"{sign}{(long)size}") // the numbers over heads: dozens in a second
            : sign + toMPLString(size);
    }
}
