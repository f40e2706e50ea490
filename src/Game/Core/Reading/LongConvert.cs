namespace Game.Core;

/// <summary>Formats large and fractional numbers for the player.</summary>
public static class LongConvert
{
    public static string rateString(double rate, string format = "{0:0}%") => string.Format(format, rate * 100);

    public static string colorString(double value, string color = StringConvert.HighlightColor) =>
        StringConvert.colorString(ObjectConvert.toString(value, null), color);
}
