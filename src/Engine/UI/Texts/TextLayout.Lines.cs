using System.Runtime.InteropServices;
using static Engine.UI.Texts.LetterRules;

namespace Engine.UI.Texts;

/// <summary>Where the lines of a text end, and what is left out when there is no room.</summary>
internal sealed partial class TextLayout
{
    /// <summary>Height of a Chinese character above the baseline, as a fraction of the font size. The rest of the font size lies below it.</summary>
    private const float Ascent = 0.88f;

    private const float UsualLine = 1.4f;

    /// <summary>Breaks the text into lines no wider than the limit.</summary>
    /// <param name="factor">Scales the letters.</param>
    public void Break(float limit, float factor = 1)
    {
        BreakAt(limit, factor);
        if (!style.Balanced || lines.Count < 2)
            return;

        var (count, narrow, wide) = (lines.Count, Width / 2, Width);
        BreakAt(limit, factor, onlyAfterMarks: true);
        if (lines.Count == count && lines.SkipLast(1).All(line => IsMark(glyphs[line.Start + line.Count - 1].Letter)))
            return;

        // Lines are about equally long at the smallest width that needs no more of them. Six halvings come close enough to it.
        for (var i = 0; i < 6; i++)
        {
            var middle = (narrow + wide) / 2;
            BreakAt(middle, factor);
            if (lines.Count > count)
                narrow = middle;
            else
                wide = middle;
        }

        BreakAt(wide, factor);
    }

    /// <summary>Drops what does not fit and ends the rest with dots.</summary>
    public void CutOff(float width, float height)
    {
        var dots = style.Font.Find('…', style.Bold);
        var dotsWidth = dots.Width * style.FontSize * Factor;
        var lastLine = 0;
        while (lastLine + 1 < lines.Count && lines[lastLine + 1].Top + lines[lastLine + 1].Height <= height + 0.05f)
            lastLine++;
        var line = lines[lastLine];
        if (lastLine == lines.Count - 1 && line.Width <= width + 0.05f)
            return;

        var end = line.Start + line.Count;
        while (end > line.Start && (glyphs[end - 1].Letter == LineFeed || glyphs[end - 1].X + WidthOf(glyphs[end - 1]) + dotsWidth > width))
            end--;
        var x = end > line.Start ? glyphs[end - 1].X + WidthOf(glyphs[end - 1]) + style.LetterSpacing : 0;
        var span = end < glyphs.Count ? glyphs[end].Span : 0;
        var source = end < glyphs.Count ? glyphs[end].Source : 0;
        glyphs.RemoveRange(end, glyphs.Count - end);
        glyphs.Add(new TextGlyph
        {
            Face = dots.Face, Number = dots.Number, IsThickened = dots.IsThickened, Advance = dots.Width, X = x, Letter = '…', Source = source, Span = span,
        });
        RemoveLinesFrom(lastLine);
        AddLine(line.Start, glyphs.Count - line.Start);
    }

    private void BreakAt(float limit, float factor, bool onlyAfterMarks = false)
    {
        Factor = factor;
        lines.Clear();
        Width = Height = 0;
        var all = CollectionsMarshal.AsSpan(glyphs);
        var (start, paragraph) = (0, 0); // the first letter of the line, and the first line of the paragraph
        var chance = -1; // the line may end before this letter
        var x = 0f;
        for (var i = 0; i < all.Length; i++)
        {
            ref var glyph = ref all[i];
            if (glyph.Letter == LineFeed)
            {
                glyph.X = x;
                start = LengthenLastLine(all, start, i, paragraph, limit);
                AddLine(start, i - start + 1);
                (start, paragraph) = (i + 1, lines.Count);
                chance = -1;
                x = 0;
                continue;
            }

            if (i > start && MayBreak(all[i - 1].Letter, glyph.Letter) && (!onlyAfterMarks || IsMark(all[i - 1].Letter)))
                chance = i;

            var width = WidthOf(glyph);
            if (x + width > limit + 0.05f && i > start && glyph.Letter != ' ')
            {
                var end = chance > start ? chance : i;
                AddLine(start, end - start);
                start = end;
                chance = -1;
                x = Place(all[start..i]);
            }

            glyph.X = x;
            x += width + style.LetterSpacing;
        }

        start = LengthenLastLine(all, start, all.Length, paragraph, limit);
        AddLine(start, all.Length - start);
    }

    /// <summary>If a paragraph's last line has a single letter, moves the end of the line before it there.</summary>
    /// <returns>The first letter of the last line.</returns>
    private int LengthenLastLine(Span<TextGlyph> all, int start, int end, int paragraph, float limit)
    {
        if (style.IsPlain || lines.Count == paragraph)
            return start;

        var letters = 0;
        foreach (var glyph in all[start..end])
            letters += glyph.Letter != ' ' && !IsMark(glyph.Letter) ? 1 : 0;
        var before = lines[^1];
        var first = start - 1;
        while (first > before.Start && !MayBreak(all[first - 1].Letter, all[first].Letter))
            first--;
        if (letters != 1 || first <= before.Start + before.Count / 2)
            return start;

        if (Place(all[first..end]) > limit)
        {
            Place(all[before.Start..start]);
            Place(all[start..end]);
            return start;
        }

        RemoveLinesFrom(lines.Count - 1);
        AddLine(before.Start, first - before.Start);
        return first;
    }

    /// <summary>Puts letters side by side, from the beginning of a line.</summary>
    /// <returns>Where the next letter goes.</returns>
    private float Place(Span<TextGlyph> letters)
    {
        var x = 0f;
        foreach (ref var glyph in letters)
        {
            glyph.X = x;
            x += WidthOf(glyph) + style.LetterSpacing;
        }

        return x;
    }

    private void RemoveLinesFrom(int index)
    {
        (Height, Width) = (lines[index].Top, 0);
        lines.RemoveRange(index, lines.Count - index);
        foreach (var line in lines)
            Width = Math.Max(Width, line.Width);
    }

    private void AddLine(int start, int count)
    {
        var size = 0f;
        var height = 0f;
        var end = 0f;
        for (var i = start; i < start + count; i++)
        {
            var glyph = glyphs[i];
            if (glyph.Face != null)
                size = Math.Max(size, SizeOf(Spans[glyph.Span]));
            else if (Spans[glyph.Span].Picture is { } picture)
                height = Math.Max(height, picture.Height);
            if (glyph.Letter is not (' ' or LineFeed))
                end = glyph.X + WidthOf(glyph);
        }

        // Spaces at the end of a line don't count, except at the end of the text.
        if (count > 0 && start + count == glyphs.Count && glyphs[^1].Letter == ' ')
            end = glyphs[^1].X + WidthOf(glyphs[^1]);

        end = MathF.Round(end * 64) / 64; // sums of floats fall a little short
        if (size == 0)
            size = style.FontSize * Factor;
        var usual = style.LineSpacing <= 0 ? UsualLine * size
            : size == style.FontSize ? style.LineSpacing
            : style.LineSpacing * size / style.FontSize;
        height = Math.Max(height, usual);
        lines.Add(new TextLine
        {
            Start = start, Count = count, Top = Height, Height = height, Width = end, Baseline = Height + (height - size) / 2 + Ascent * size,
        });
        Height += height;
        Width = Math.Max(Width, end);
    }
}
