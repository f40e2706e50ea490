namespace Game.Core;

public static class ColorConvert
{
    /// <summary>Dark enough for light writing on it.</summary>
    public static bool isDarkColor(Color color) => color is { R: < 0.5f, G: < 0.5f, B: < 0.5f };
}
