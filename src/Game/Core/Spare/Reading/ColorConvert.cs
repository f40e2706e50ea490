namespace Game.Core;

public static class ColorConvert
{
    /// <summary>Whether light text is readable on this colour.</summary>
    public static bool isDarkColor(Color color) => color is { R: < 0.5f, G: < 0.5f, B: < 0.5f };
}
