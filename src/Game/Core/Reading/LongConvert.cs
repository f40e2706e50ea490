namespace Game.Core;

/// <summary>Large and fractional numbers as the player reads them.</summary>
public static class LongConvert
{
    public static string rateString(double v, string c = "{0:0}%") => string.Format(c, v * 100);

    public static string colorString(double v, string c = StringConvert.HighlightColor) =>
        StringConvert.colorString(ObjectConvert.toString(v, null), c);
}
