namespace Game.Core;

/// <summary>Conversions and formats of whole numbers.</summary>
public static partial class IntConvert
{
    private const string Numerals = "零一二三四五六七八九十";

    public static bool isNotFound(int i) => i == IC.NotFound;

    /// <summary>0 to 10 as a Chinese numeral.</summary>
    public static string toLocalNum(int i) => Numerals[i].ToString();

    /// <summary>The number as coloured rich text.</summary>
    public static string colorString(int value, string color = "#FF6600") => $"[color={color}]{value}[/color]";
}
