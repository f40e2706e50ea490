namespace Game.Core;

partial class ScreenParams
{
    public static int AdapterIPhoneXSortingOrder { get; set; } = 9999;
}
