using Engine.UI.Layouts;
using Engine.UI.Texts;
using SkiaSharp;

namespace Engine.UI;

/// <summary>A font in its normal and bold weight. Letters that it lacks come from the machine's other fonts.</summary>
public sealed class UIFont
{
    private readonly FontFace regular;
    private readonly FontFace? bold;
    private readonly UIFont? helper;
    private readonly Dictionary<int, FontGlyph> letters = [];
    private readonly Dictionary<int, FontGlyph> boldLetters = [];

    /// <param name="helper">Supplies everything that is no Chinese character.</param>
    internal UIFont(FontFace regular, FontFace? bold, UIFont? helper = null)
    {
        this.regular = regular;
        this.bold = bold;
        this.helper = helper;
    }

    internal UIFont(UIFont other)
        : this(other.regular, other.bold, other.helper)
    {
    }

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

        var face = isBold && bold != null ? bold : regular;
        var number = face.GlyphOf(letter);
        if (number == 0 && SystemFonts.FaceWith(letter) is { } other)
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

    public static void Unregister(string name) => Registered.Remove(name);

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

    internal static void Reset() => Registered.Clear();

    private static UIFont Open(string name)
    {
        switch (name)
        {
            case "sans":
                return Open("NotoSansCJK-Regular.ttc", "NotoSansCJK-Bold.ttc");
            case "serif":
                return Open("NotoSerifCJK-Regular.ttc", "NotoSerifCJK-Bold.ttc");
            case "brush":
                // Its digits and Latin letters are thin and wide; those of the serif font go better with its strokes.
                return SystemFonts.Open("ukai.ttc", 2) is { } face ? new UIFont(face, null, Find("serif")) : Find("serif");
            default:
                return Find(UIDefaults.Font is { Length: > 0 } other && other != name ? other : "sans");
        }
    }

    private static UIFont Open(string regularFile, string boldFile)
    {
        var regular = SystemFonts.Open(regularFile, TraditionalCjk);
        var bold = SystemFonts.Open(boldFile, TraditionalCjk);
        if (regular == null && bold == null)
            Log.WarnOnce($"font {regularFile}", $"the font '{regularFile}' is not installed");
        return new UIFont(regular ?? bold ?? new FontFace(SKTypeface.Default), bold);
    }
}
