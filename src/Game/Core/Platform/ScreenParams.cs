namespace Game.Core;

/// <summary>The screen for which everything is drawn, in design units.</summary>
public static class ScreenParams
{
    public static float Height { get; set; } = 2668;
    public static float Width { get; set; } = 1500;
    public static int GuideLayerSortingOrder { get; set; } = 1000;
    public static int AdapterIPhoneXSortingOrder { get; set; } = 9999;

    // What a notch at the top and the bar at the bottom take away.
    public static float IphoneXTopHeight { get; set; } = 132;
    public static float IphoneXBottomHeight { get; set; } = 102;
}
