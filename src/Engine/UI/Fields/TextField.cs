using System.Numerics;
using Engine.UI.Layouts;
using Engine.UI.Texts;

namespace Engine.UI;

/// <summary>
/// A text with markup. Its size, and the layout that depends on it, is updated as soon as the text is set. Setting the same text again
/// costs nothing.
/// </summary>
public partial class TextField : UIObject
{
    private protected readonly TextLayout Lines = new();
    private readonly TextPainter painter = new();
    private TextStyle style = new() { FontSize = 40 };
    private string text = "";
    private string font = "";
    private Color color = Color.Black;
    private float outlineWidth;
    private Color outlineColor = Color.Black;
    private AutoSize autoSize = AutoSize.Both;
    private Align align, verticalAlign;
    private int shownLetters = int.MaxValue;

    /// <summary>Whether the painter has to prepare the lines again.</summary>
    private bool paintIsOld = true;

    public override string Text
    {
        get => text;
        set
        {
            if (!Set(ref text, value ?? "", LayoutProperty.Text))
                return;

            shownLetters = int.MaxValue;
            ChangeLetters();
        }
    }

    /// <summary>Name of the font; an unknown name gives the default.</summary>
    public string Font
    {
        get => font;
        set
        {
            if (font == value)
                return;

            font = value;
            ChangeLetters();
        }
    }

    public float FontSize
    {
        get => style.FontSize;
        set
        {
            if (style.FontSize == value || value <= 0)
                return;

            style.FontSize = value;
            ChangeLetters();
            Record(LayoutProperty.FontSize);
        }
    }

    public Color Color
    {
        get => color;
        set => Set(ref color, value, LayoutProperty.Color);
    }

    /// <summary>Sets the color on all pages that show the present one, as a button's title does from outside.</summary>
    internal void ChangeColor(Color value)
    {
        ReplaceOnPages(LayoutProperty.Color, FromColor(color), FromColor(value));
        Color = value;
    }

    /// <summary>Distance from line to line; 0 derives it from the font size.</summary>
    public float LineSpacing
    {
        get => style.LineSpacing;
        set => Change(ref style.LineSpacing, value);
    }

    public float LetterSpacing
    {
        get => style.LetterSpacing;
        set => Change(ref style.LetterSpacing, value);
    }

    public bool Bold
    {
        get => style.Bold;
        set => Change(ref style.Bold, value);
    }

    public bool Italic
    {
        get => style.Italic;
        set => Change(ref style.Italic, value);
    }

    public bool Underline
    {
        get => style.Underline;
        set => Change(ref style.Underline, value);
    }

    /// <summary>Replaces line breaks by spaces.</summary>
    public bool SingleLine
    {
        get => style.SingleLine;
        set => Change(ref style.SingleLine, value);
    }

    /// <summary>
    /// Ends lines after a mark or else makes them about equally long, so that the last one is not much shorter. For short texts, such as speech.
    /// </summary>
    public bool Balanced
    {
        get => style.Balanced;
        set => Change(ref style.Balanced, value);
    }

    /// <summary>Width of the outline, which is drawn beneath the letters.</summary>
    public float OutlineWidth
    {
        get => outlineWidth;
        set
        {
            outlineWidth = Math.Max(0, value);
            Record(LayoutProperty.OutlineWidth);
        }
    }

    /// <summary>Widens the strokes of the letters by this much, over the outline. The brush font is too thin for large titles.</summary>
    public float Thicken { get; set; }

    public Color OutlineColor
    {
        get => outlineColor;
        set
        {
            outlineColor = value;
            Record(LayoutProperty.OutlineColor);
        }
    }

    public Vector2 ShadowOffset { get; private set; }

    public Color ShadowColor { get; private set; }

    public Align Align
    {
        get => align;
        set
        {
            align = value;
            paintIsOld = true;
        }
    }

    public Align VerticalAlign
    {
        get => verticalAlign;
        set
        {
            verticalAlign = value;
            paintIsOld = true;
        }
    }

    public AutoSize AutoSize
    {
        get => autoSize;
        set
        {
            if (autoSize == value)
                return;

            autoSize = value;
            ChangeLetters();
        }
    }

    /// <summary>Width of the longest line.</summary>
    public float TextWidth
    {
        get
        {
            Measure();
            return Lines.Width;
        }
    }

    public float TextHeight
    {
        get
        {
            Measure();
            return Lines.Height;
        }
    }

    /// <summary>Number of letters and pictures that are drawn. The others keep their space.</summary>
    internal int ShownLetters
    {
        get => shownLetters;
        set
        {
            if (shownLetters == value)
                return;

            shownLetters = value;
            paintIsOld = true;
        }
    }

    internal int LetterCount
    {
        get
        {
            Measure();
            return Lines.Glyphs.Length;
        }
    }

    /// <summary>The drawn text where it differs from <see cref="Text"/>: dots for a password.</summary>
    private protected virtual string ShownText => text;

    private protected virtual Color ShownColor => color;

    private protected bool IsPlain
    {
        init => style.IsPlain = value;
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Text: Text = value.Text ?? ""; break;
            case LayoutProperty.Font: Font = value.Text ?? ""; break;
            case LayoutProperty.FontSize: FontSize = value.X; break;
            case LayoutProperty.Color: Color = ToColor(value); break;
            case LayoutProperty.LineHeight: LineSpacing = value.X; break;
            case LayoutProperty.LetterSpacing: LetterSpacing = value.X; break;
            case LayoutProperty.Bold: Bold = value.IsTrue; break;
            case LayoutProperty.Italic: Italic = value.IsTrue; break;
            case LayoutProperty.Underline: Underline = value.IsTrue; break;
            case LayoutProperty.SingleLine: SingleLine = value.IsTrue; break;
            case LayoutProperty.Balanced: Balanced = value.IsTrue; break;
            case LayoutProperty.Thicken: Thicken = value.X; break;
            case LayoutProperty.OutlineWidth: OutlineWidth = value.X; break;
            case LayoutProperty.OutlineColor: OutlineColor = ToColor(value); break;
            case LayoutProperty.ShadowOffset: ShadowOffset = new Vector2(value.X, value.Y); break;
            case LayoutProperty.ShadowColor: ShadowColor = ToColor(value); break;
            case LayoutProperty.Align: Align = (Align)(int)value.X; break;
            case LayoutProperty.VerticalAlign: VerticalAlign = (Align)(int)value.X; break;
            case LayoutProperty.TextAutoSize: AutoSize = (AutoSize)(int)value.X; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    internal override LayoutValue Get(LayoutProperty property) => property switch
    {
        LayoutProperty.Text => new LayoutValue(text),
        LayoutProperty.FontSize => new LayoutValue(FontSize),
        LayoutProperty.Color => FromColor(color),
        LayoutProperty.OutlineWidth => new LayoutValue(outlineWidth),
        LayoutProperty.OutlineColor => FromColor(outlineColor),
        _ => base.Get(property),
    };

    internal override UIObject? HitTest(Vector2 point) => HasListeners ? base.HitTest(point) : null;

    /// <summary>Whether letters that stand out of the box are cut off here.</summary>
    private protected virtual bool CutsToBox => autoSize == AutoSize.None;

    internal override void Draw(UICanvas canvas)
    {
        if (ShownText.Length == 0)
            return;

        Measure();
        var box = new Rect(0, 0, Width, Height);
        var around = outlineWidth + FontSize;
        if (!canvas.CanSee(new Rect(-around, -around, Math.Max(Width, Lines.Width) + 2 * around, Math.Max(Height, Lines.Height) + 2 * around)))
            return;

        if (paintIsOld)
        {
            paintIsOld = false;
            painter.Prepare(Lines, align, Size, verticalAlign, shownLetters);
        }

        var isCut = CutsToBox && (Lines.Width > Width + 1 || Lines.Height > Height + 1);
        var outer = isCut ? canvas.BeginClip(box) : default;
        painter.Draw(canvas, ShownColor, outlineWidth, outlineColor, ShadowOffset, ShadowColor, Thicken);
        if (isCut)
            canvas.EndClip(outer);
    }

    private protected override void DisposeContent()
    {
        painter.Dispose();
        base.DisposeContent();
    }

    private void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;

        field = value;
        ChangeLetters();
    }
}
