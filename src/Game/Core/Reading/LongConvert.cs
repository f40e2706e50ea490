namespace Game.Core;

/// <summary>Formats large and fractional numbers for the player.</summary>
public static class LongConvert
{
    public static string rateString(double v, string c = "{0:0}%") => string.Format(c, v * 100);

    public static string colorString(double v, string c = StringConvert.HighlightColor) =>
        StringConvert.colorString(ObjectConvert.toString(v, null), c);
}
