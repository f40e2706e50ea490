namespace Game.UI;

/// <summary>What is done with parts of a screen.</summary>
public static class UIChild
{
    private const string Icon = "icon";

    /// <summary>It stands on the screen and is not hidden itself; its parents may be.</summary>
    public static bool isActive(UIObject o) => o is { OnRoot: true, Visible: true, IsDisposed: false };

    /// <param name="brightness">-1 is black, 0 as it was drawn, 1 white.</param>
    public static void adjustIconBrightness(UIComponent component, float brightness)
    {
        if (component.GetChild(Icon) is { } icon)
            icon.Brightness = brightness;
    }

    /// <summary>Takes an element down with all that moves it.</summary>
    /// <param name="dispose">False keeps it for later use.</param>
    public static void removeFromParent(UIObject o, bool dispose = true)
    {
        UIAction.stopAllActions(o);
        if (dispose)
            o.Dispose();
        else
            o.RemoveFromParent();
    }
}
