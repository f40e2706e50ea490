using System.Globalization;

namespace Game.UI;

/// <summary>Lifts things over all windows, such as what the tutorial points at.</summary>
public static class UIUtils
{
    public const string HighlightLayer = "21";

    /// <summary>Above everything, for short notices.</summary>
    public const string AllHighlightLayer = "30";

    public static void ChangeGraphicsLayer(UIObject? displayObj, string layer)
    {
        ResetGraphicsLayer(displayObj, layer);
        if (displayObj is not UIComponent component)
            return;

        foreach (var child in component.Children)
            ChangeGraphicsLayer(child, layer);
    }

    /// <summary>Of the element alone.</summary>
    public static void ResetGraphicsLayer(UIObject? graphics, string layer)
    {
        if (graphics != null)
            graphics.DrawLayer = int.Parse(layer, CultureInfo.InvariantCulture);
    }
}
