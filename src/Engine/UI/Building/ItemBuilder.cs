/*
 * Turns layout data into UI objects in two steps: Create picks the class for an element, and Apply
 * writes the settings to the finished object, with texts translated on the way. A reference to an
 * item goes through UIPackages, and a MissingItem takes its place if that returns nothing.
 */
using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>Creates the elements of an item from its layout.</summary>
internal static class ItemBuilder
{
    /// <summary>
    /// Kinds without a case become a bare UIComponent. Create also ends up here for the kinds that
    /// it does not handle itself.
    /// </summary>
    public static UIComponent PlainKind(LayoutKind kind) => kind switch
    {
        LayoutKind.Button => new Button(),
        LayoutKind.Label => new Label(),
        LayoutKind.ProgressBar => new ProgressBar(),
        LayoutKind.ComboBox => new ComboBox(),
        LayoutKind.List => new UIList(),
        _ => new UIComponent(),
    };

    public static UIObject Create(LayoutElement element)
    {
        // A reference to an item takes precedence over the element's kind.
        if (element.Item != null)
            return UIPackages.Create(element.Item) ?? new MissingItem(element.Item);

        return element.Kind switch
        {
            LayoutKind.Image => new Image(),
            LayoutKind.Loader => UIClasses.CreateLoader(),
            LayoutKind.Text => new TextField(),
            LayoutKind.RichText => new RichTextField(),
            LayoutKind.Input => new TextInput(),
            LayoutKind.Graph => new Graph(),
            LayoutKind.Movie => new MovieClip(),
            LayoutKind.Group => new Group(),
            _ => PlainKind(element.Kind),
        };
    }

    public static void Apply(UIObject target, List<LayoutSetting> settings)
    {
        // The scroll pane must exist before its settings are applied.
        foreach (var setting in settings)
        {
            if (setting.Property == LayoutProperty.Scroll)
                target.TrySet(setting.Property, setting.Value);
        }

        // The second pass runs in list order, so the later of two settings for one property is
        // written last. The result of TrySet is ignored: a property that the target does not take
        // causes no error here.
        foreach (var setting in settings)
        {
            // Scroll was applied above, and Button.Link reads Selects and Deselects from the
            // element itself, since they need the surrounding component's controllers. Localized
            // changes only non-empty texts, and only while a TextSource is set.
            if (setting.Property is not (LayoutProperty.Scroll or LayoutProperty.Selects or LayoutProperty.Deselects
                or LayoutProperty.Mask or LayoutProperty.MaskInverted or LayoutProperty.ScrollPages))
                target.TrySet(setting.Property, Localized(setting.Property, setting.Value));
        }
    }

    /// <summary>Translates the texts of a layout.</summary>
    public static LayoutValue Localized(LayoutProperty property, LayoutValue value) =>
        property is LayoutProperty.Text or LayoutProperty.Title or LayoutProperty.Prompt && !string.IsNullOrEmpty(value.Text)
        && UIDefaults.TextSource is { } source
            ? new LayoutValue(source(value.Text))
            : value;
}

/// <summary>Placeholder for an item that no package has.</summary>
internal sealed class MissingItem : UIComponent
{
    private readonly string url;

    public MissingItem(string url)
    {
        this.url = url;
        // There is no layout to take a size from, so a fixed one gives the placeholder an area to
        // be drawn in.
        SetInitialSize(100, 100);
        DesignSize = new Vector2(100, 100);
    }

    internal override void Draw(UICanvas canvas) => canvas.DrawMissing(this, url);
}
