using System.Runtime.InteropServices;
using System.Text;
using static Engine.UI.Texts.LetterRules;

namespace Engine.UI.Texts;

/// <summary>The format of a whole text.</summary>
internal struct TextStyle
{
    public UIFont Font;
    public float FontSize;

    /// <summary>Distance from line to line; 0 derives it from the font size.</summary>
    public float LineSpacing;
    public float LetterSpacing;
    public bool Bold, Italic, Underline;
    public bool SingleLine;

    /// <summary>Whether a text that needs several lines ends them after a mark or else makes them about equally long.</summary>
    public bool Balanced;

    /// <summary>Whether tags are plain text, as in an input field.</summary>
    public bool IsPlain;
}

internal struct TextGlyph
{
    public FontFace? Face;
    public ushort Number;
    public bool IsThickened;

    /// <summary>Width: at size 1 for letters, in units for pictures.</summary>
    public float Advance;
    public float X;
    public int Letter;

    /// <summary>Index in the source text.</summary>
    public int Source;
    public int Span;
}

internal struct TextLine
{
    public int Start, Count;
    public float Top, Height, Width, Baseline;
}

/// <summary>
/// The lines of a text and the position of each letter. It reuses its lists, so that a changing number allocates nothing.
/// </summary>
internal sealed partial class TextLayout
{
    private readonly List<TextGlyph> glyphs = [];
    private readonly List<TextLine> lines = [];
    private TextStyle style;

    public List<TextSpan> Spans { get; } = [];

    public List<string> Links { get; } = [];

    public ReadOnlySpan<TextGlyph> Glyphs => CollectionsMarshal.AsSpan(glyphs);

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>1, or less if the text had to shrink.</summary>
    public float Factor { get; private set; } = 1;

    /// <summary>Reads tags and looks up the glyphs. Call <see cref="Break"/> afterwards.</summary>
    public void Read(string text, in TextStyle newStyle)
    {
        style = newStyle;
        Factor = 1;
        var look = new TextLook { Bold = style.Bold, Italic = style.Italic, Underline = style.Underline, Link = -1 };
        if (style.IsPlain)
        {
            Spans.Clear();
            Links.Clear();
            Spans.Add(new TextSpan { Length = text.Length, Look = look });
        }
        else
        {
            MarkupReader.Read(text, look, Spans, Links);
        }

        if (style.Font.Pictures is { } pictures)
            PutPictures(text, pictures);

        glyphs.Clear();
        for (var i = 0; i < Spans.Count; i++)
        {
            var span = Spans[i];
            if (span.Picture is { } picture)
                glyphs.Add(new TextGlyph { Advance = picture.Width, Letter = 0xFFFC, Source = span.Start, Span = i });
            else
                AddLetters(text.AsSpan(span.Start, span.Length), span, i);
        }
    }

    public float SizeOf(in TextSpan span) => (span.Look.Size > 0 ? span.Look.Size : style.FontSize) * Factor;

    public float WidthOf(in TextGlyph glyph) => glyph.Face == null ? glyph.Advance : glyph.Advance * SizeOf(Spans[glyph.Span]);

    /// <summary>Replaces letters that the font has as pictures. The pictures are as high as the font size.</summary>
    private void PutPictures(string text, IReadOnlyDictionary<int, Picture> pictures)
    {
        var spans = Spans.ToArray();
        Spans.Clear();
        foreach (var span in spans)
        {
            if (span.Picture != null)
            {
                Spans.Add(span);
                continue;
            }

            for (var at = span.Start; at < span.Start + span.Length; at++)
            {
                var letter = span with { Start = at, Length = 1 };
                if (pictures.TryGetValue(text[at], out var picture))
                {
                    var height = SizeOf(span);
                    letter.Picture = new InlinePicture { Picture = picture, Width = picture.Size.X * height / picture.Size.Y, Height = height };
                }

                Spans.Add(letter);
            }
        }
    }

    private void AddLetters(ReadOnlySpan<char> text, in TextSpan span, int spanIndex)
    {
        var at = span.Start;
        while (text.Length > 0)
        {
            // Half of a surrogate pair, as in a broken message, counts as one unknown letter.
            Rune.DecodeFromUtf16(text, out var rune, out var length);
            text = text[length..];
            var letter = rune.Value;
            var source = at;
            at += length;
            if (letter == LineFeed && style.SingleLine)
                letter = ' ';
            if (letter == '\t')
                letter = ' ';
            if (IsSilent(letter))
                continue;

            var glyph = letter == LineFeed ? default : style.Font.Find(letter, span.Look.Bold);
            glyphs.Add(new TextGlyph
            {
                Face = glyph.Face, Number = glyph.Number, IsThickened = glyph.IsThickened, Advance = glyph.Width, Letter = letter, Source = source,
                Span = spanIndex,
            });
        }
    }
}
