/*
 * Passes a component's text, icon, title color and title size on to its child parts, which
 * OnPartsReady looks up by name. The values live in the parts: getters ask them and give a
 * fallback if the part is missing, such as an empty text, black or 0. A title that is itself a
 * Captioned hands color and size on to its own title, so nested labels are followed inwards. A
 * text or icon set before the parts are found is dropped.
 */
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>A component with the optional parts <c>title</c> and <c>icon</c>.</summary>
public abstract class Captioned : UIComponent
{
    /// <summary>
    /// Null until OnPartsReady has run, and afterwards too if the component has no such child.
    /// </summary>
    private UIObject? title, icon;

    /// <summary>The text of the part <c>title</c>: any text, a text input or another label.</summary>
    public override string Text
    {
        get => title?.Text ?? "";
        set
        {
            if (title == null || IsDisposed)
                return;

            title.Text = value;
            Record(LayoutProperty.Title);
        }
    }

    public override string Icon
    {
        get => icon?.Icon ?? "";
        set
        {
            if (icon == null || IsDisposed)
                return;

            icon.Icon = value;
            Record(LayoutProperty.Icon);
        }
    }

    /// <summary>Stays when a press turns the button's pages; a disabled button keeps its own color.</summary>
    public Color TitleColor
    {
        get => title switch { TextField text => text.Color, Captioned inner => inner.TitleColor, _ => Color.Black };
        set
        {
            if (title is TextField text)
                text.ChangeColor(value);
            else if (title is Captioned inner)
                inner.TitleColor = value;
            Record(LayoutProperty.TitleColor);
        }
    }

    public float TitleFontSize
    {
        get => title switch { TextField text => text.FontSize, Captioned inner => inner.TitleFontSize, _ => 0 };
        set
        {
            if (title is TextField text)
                text.FontSize = value;
            else if (title is Captioned inner)
                inner.TitleFontSize = value;
            Record(LayoutProperty.TitleFontSize);
        }
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.TitleColor: TitleColor = ToColor(value); break;
            case LayoutProperty.TitleFontSize: TitleFontSize = value.X; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    internal override LayoutValue Get(LayoutProperty property) => property switch
    {
        LayoutProperty.TitleColor => FromColor(TitleColor),
        LayoutProperty.TitleFontSize => new LayoutValue(TitleFontSize),
        _ => base.Get(property),
    };

    /// <summary>
    /// An override has to call this before it writes Text or Icon, because those setters return
    /// early while the fields are null.
    /// </summary>
    private protected override void OnPartsReady()
    {
        title = GetChild("title");
        icon = GetChild("icon");
    }
}

/// <summary>A text with an icon.</summary>
public class Label : Captioned;
