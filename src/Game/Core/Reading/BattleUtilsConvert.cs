namespace Game.Core;

/// <summary>Converts between pixels, used by pictures and configuration, and units of the battlefield.</summary>
public static class BattleUtilsConvert
{
    public const float unitsPerPixel = 0.01f;
    public const float pixelsPerUnit = 100;

    public static float toUnitsPerPixel(float f) => f * unitsPerPixel;

    public static Vector2 toUnitsPerPixel(Vector2 f) => f * unitsPerPixel;

    public static float toPixelsPerUnit(float f) => f * pixelsPerUnit;

    public static Vector2 toPixelsPerUnit(Vector2 f) => f * pixelsPerUnit;
}
