namespace Game.UI;

partial class UIChild
{
    private const string Icon = "icon";

    /// <summary>Whether it is on the screen and not hidden itself; a parent may be hidden.</summary>
    public static bool isActive(UIObject o) => o is { OnRoot: true, Visible: true, IsDisposed: false };

    /// <param name="brightness">-1 is black, 0 unchanged, 1 white.</param>
    public static void adjustIconBrightness(UIComponent component, float brightness)
    {
        if (component.GetChild(Icon) is { } icon)
            icon.Brightness = brightness;
    }
}
