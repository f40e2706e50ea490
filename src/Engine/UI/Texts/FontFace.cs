using SkiaSharp;

namespace Engine.UI.Texts;

/// <summary>One face of a font file, with the measures of the letters that were used so far.</summary>
/// <param name="open">Called when the face is first used: a large font takes 10 ms.</param>
internal sealed class FontFace(Func<SKTypeface> open)
{
    private readonly Lazy<SKTypeface> typeface = new(open);
    private readonly Dictionary<(float Size, bool Slanted, bool Thickened), SKFont> sizes = [];
    private SKFont? atOne;

    public FontFace(SKTypeface typeface)
        : this(() => typeface)
    {
    }

    public SKTypeface Typeface => typeface.Value;

    /// <summary>Whether its glyphs are coloured pictures, as for emoji: they have no outline and no tint.</summary>
    public bool HasColors => Typeface.FamilyName.Contains("Emoji", StringComparison.OrdinalIgnoreCase);

    // Measured at a large size, so that widths scale without steps.
    private SKFont AtOne => atOne ??= new SKFont(Typeface, 1000) { Subpixel = true, Hinting = SKFontHinting.None, LinearMetrics = true };

    /// <summary>0 if the face lacks the letter.</summary>
    public ushort GlyphOf(int letter) => AtOne.GetGlyph(letter);

    /// <summary>Width at size 1.</summary>
    public float WidthOf(ushort glyph)
    {
        Span<ushort> glyphs = [glyph];
        Span<float> widths = [0];
        AtOne.GetGlyphWidths(glyphs, widths, []);
        return widths[0] / 1000;
    }

    public SKFont At(float size, bool slanted, bool thickened)
    {
        if (sizes.TryGetValue((size, slanted, thickened), out var font))
            return font;

        // Texts that shrink or grow in animations use many sizes; keep a few hundred.
        if (sizes.Count > 300)
            sizes.Clear();
        return sizes[(size, slanted, thickened)] = new SKFont(Typeface, size)
        {
            Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias, LinearMetrics = true,
            SkewX = slanted ? -0.25f : 0, Embolden = thickened,
        };
    }
}
