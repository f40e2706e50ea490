using Engine.UI.Layouts;
using Engine.UI.Texts;
using SkiaSharp;

namespace Engine.UI;

/// <summary>A font in its normal and bold weight. Letters that it lacks come from the machine's other fonts.</summary>
public sealed class UIFont
{
    private readonly FontFace? bold;
    private readonly UIFont? helper;
    private readonly Dictionary<int, FontGlyph> letters = [];
    private readonly Dictionary<int, FontGlyph> boldLetters = [];

    /// <param name="helper">Supplies everything that is no Chinese character.</param>
    internal UIFont(FontFace regular, FontFace? bold, UIFont? helper = null)
    {
        Regular = regular;
        this.bold = bold;
        this.helper = helper;
    }

    internal UIFont(UIFont other)
        : this(other.Regular, other.bold, other.helper)
    {
    }

    internal FontFace Regular { get; }

    /// <summary>Letters that are drawn as pictures, such as golden digits.</summary>
    internal IReadOnlyDictionary<int, Picture>? Pictures { get; init; }

    internal FontGlyph Find(int letter, bool isBold)
    {
        var known = isBold ? boldLetters : letters;
        if (!known.TryGetValue(letter, out var glyph))
            known[letter] = glyph = Look(letter, isBold);
        return glyph;
    }

    private FontGlyph Look(int letter, bool isBold)
    {
        if (helper != null && letter < 0x2E80)
            return helper.Find(letter, isBold: true);

        var face = isBold && bold != null ? bold : Regular;
        var number = face.GlyphOf(letter);
        if (number == 0 && UIFonts.FaceWith(letter) is { } other)
        {
            face = other;
            number = face.GlyphOf(letter);
        }

        return new FontGlyph(face, number, face.WidthOf(number), isBold && face != bold && !face.HasColors);
    }
}

/// <summary>The glyph of a letter in one face.</summary>
/// <param name="Width">Width at size 1.</param>
/// <param name="IsThickened">Whether the glyph is drawn bolder because the face has no bold weight.</param>
internal readonly record struct FontGlyph(FontFace Face, ushort Number, float Width, bool IsThickened);

/// <summary>Fonts by the names that layouts use: <c>sans</c>, <c>serif</c>, <c>brush</c>, and what the game adds.</summary>
public static class UIFonts
{
    /// <summary>Index of the Traditional Chinese face within the font collections.</summary>
    private const int TraditionalCjk = 3;

    private static readonly Dictionary<string, UIFont> Registered = [];
    private static readonly Dictionary<string, UIFont> BuiltIn = [];

    public static void Register(string name, UIFont font) => Registered[name] = font;

    /// <summary>An unknown name gives the default font. An address finds a picture font of a package.</summary>
    internal static UIFont Find(string name)
    {
        if (name.StartsWith("ui://", StringComparison.Ordinal) && UIPackages.Find(name)?.Font is { } drawn)
            return drawn;

        if (name.Length > 0 && Registered.TryGetValue(name, out var font))
            return font;

        return BuiltIn.TryGetValue(name, out font) ? font : BuiltIn[name] = Open(name);
    }

    internal static UIFont OfPictures(LayoutItem item)
    {
        var pictures = new Dictionary<int, Picture>();
        for (var i = 0; i < item.Characters.Length; i++)
        {
            if (UIPackages.GetPicture(item.Frames[i]) is { } picture)
                pictures[item.Characters[i]] = picture;
        }

        return new UIFont(Find("sans")) { Pictures = pictures };
    }

    /// <summary>The face for a letter that its own font lacks. In a game for other machines, only one has every character (see ./publish).</summary>
    internal static FontFace? FaceWith(int letter) => Find("sans").Regular is var sans && sans.GlyphOf(letter) != 0 ? sans : SystemFonts.FaceWith(letter);

    internal static void Reset() => Registered.Clear();

    private static UIFont Open(string name)
    {
        switch (name)
        {
            case "sans":
                return Open("NotoSansCJK", "PingFang TC", "Microsoft JhengHei");
            case "serif":
                return Open("NotoSerifCJK", "Songti TC", "PMingLiU", "SimSun");
            case "brush":
                // Its digits and Latin letters are thin and wide; those of the serif font go better with its strokes.
                var face = SystemFonts.Open("ukai", 2) ?? SystemFonts.OfFamily(["Kaiti TC", "BiauKai", "DFKai-SB", "KaiTi"], isBold: false);
                return face == null ? Find("serif") : new UIFont(face, null, Find("serif"));
            default:
                return Find(UIDefaults.Font is { Length: > 0 } other && other != name ? other : "sans");
        }
    }

    /// <param name="file">The font's files without weight and ending.</param>
    /// <param name="families">What macOS and Windows have in its place.</param>
    private static UIFont Open(string file, params string[] families)
    {
        var regular = SystemFonts.Open($"{file}-Regular", TraditionalCjk);
        var bold = SystemFonts.Open($"{file}-Bold", TraditionalCjk);
        if (regular == null && bold == null)
            (regular, bold) = (SystemFonts.OfFamily(families, isBold: false), SystemFonts.OfFamily(families, isBold: true));
        if (regular == null && bold == null)
            Log.WarnOnce($"font {file}", $"the font '{file}' is not installed");
        return new UIFont(regular ?? bold ?? new FontFace(SKTypeface.Default), bold);
    }
}
