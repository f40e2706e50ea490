using System.Globalization;

namespace Game.UI;

/// <summary>Draws elements above all windows, for example targets of the tutorial.</summary>
public static class UIUtils
{
    public const string HighlightLayer = "21";

    /// <summary>The layer above everything, for short notices.</summary>
    public const string AllHighlightLayer = "30";

    public static void ChangeGraphicsLayer(UIObject? displayObj, string layer)
    {
        ResetGraphicsLayer(displayObj, layer);
        if (displayObj is not UIComponent component)
            return;

        foreach (var child in component.Children)
            ChangeGraphicsLayer(child, layer);
    }

    /// <summary>Only for the element itself.</summary>
    public static void ResetGraphicsLayer(UIObject? graphics, string layer)
    {
        graphics?.DrawLayer = int.Parse(layer, CultureInfo.InvariantCulture);
    }
}
