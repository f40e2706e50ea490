namespace Game.Core;

/// <summary>The size of the game's screen, in design units.</summary>
public static partial class ScreenParams
{
    public static float Height { get; set; } = 2668;
    public static float Width { get; set; } = 1500;
    public static int GuideLayerSortingOrder { get; set; } = 1000;

    // Heights that a notch at the top and the bar at the bottom cover.
    public static float IphoneXTopHeight { get; set; } = 132;
    public static float IphoneXBottomHeight { get; set; } = 102;
}
