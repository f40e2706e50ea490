/*
 * Gives the battlefield layers as string constants holding their own names; the compiler copies
 * them into the calling code, so callers in other assemblies keep an old text until they are
 * rebuilt.
 */
namespace Game.Core;

/// <summary>The layers of the battlefield, from the back to the front.</summary>
public static class SortingLayer
{
    public const string Default = "Default";
    public const string Background = "Background";
    public const string BackgroundEffect = "BackgroundEffect";
    public const string MiddleGround = "MiddleGround";
    public const string MiddleGroundEffect = "MiddleGroundEffect";
    public const string Ground = "Ground";
    public const string GroundEffect = "GroundEffect";
    public const string Unit = "Unit";
    public const string UnitEffect = "UnitEffect";
    public const string Bullet = "Bullet";
    public const string Decoration = "Decoration";
    public const string Building = "Building";
    public const string Air = "Air";
    /// <summary>
    /// Not the frontmost layer: Foreground and ForegroundEffect still come after it.
    /// </summary>
    public const string UI = "UI";
    public const string Foreground = "Foreground";
    public const string ForegroundEffect = "ForegroundEffect";
}
