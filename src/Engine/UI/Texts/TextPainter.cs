/*
 * Turns a finished layout into text blobs, underline bars and picture areas, which Draw can then
 * paint again and again without measuring anything. Prepare needs a layout whose lines are already
 * broken, and replaces what an earlier call left. Positions are relative to the box. A colour of
 * null stands for the one given to Draw, so the main colour can change without a new Prepare. The
 * static builder and lists are working space for all painters, so one Prepare has to finish before
 * another begins.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.UI.Texts;

/// <summary>A text that is ready to be drawn. The slow part is done once for each change of the text.</summary>
internal sealed class TextPainter : IDisposable
{
    private static readonly SKTextBlobBuilder Builder = new();
    private static readonly List<ushort> Numbers = [];
    private static readonly List<SKPoint> Places = [];

    /// <summary>
    /// The blobs hold native memory and belong to this painter; Clear disposes them before the list
    /// lets go of them.
    /// </summary>
    private readonly List<Part> parts = [];
    private readonly List<(InlinePicture Picture, Rect Area)> pictures = [];
    private readonly List<(Rect Area, Color? Color)> lines = [];

    /// <param name="most">Number of letters and pictures to show, for a text that appears letter by letter.</param>
    public void Prepare(TextLayout layout, Align align, Vector2 box, Align verticalAlign, int most = int.MaxValue)
    {
        Clear();
        var down = Shift(verticalAlign, box.Y - layout.Height);
        var glyphs = layout.Glyphs;
        // Spaces and line feeds count as letters here. The positions still come from the whole
        // layout, so letters already shown don't move when more appear.
        var end = Math.Min(glyphs.Length, most);

        // One blob for each colour, with all letters of that colour.
        for (var i = 0; i < layout.Spans.Count; i++)
        {
            var look = layout.Spans[i].Look;
            // AddPart gathers a colour from the entire text, so only the first letter span of that
            // colour may call it; otherwise its letters would be drawn twice.
            if (layout.Spans[i].Picture == null && !IsDone(layout, i))
                AddPart(layout, look.Color, align, box.X, down, end);
        }

        foreach (var line in layout.Lines)
        {
            // Lines differ in width, so the sideways shift is worked out per line, while the shift
            // down holds for the whole text.
            var right = Shift(align, box.X - line.Width);
            for (var i = line.Start; i < Math.Min(line.Start + line.Count, end); i++)
            {
                var span = layout.Spans[glyphs[i].Span];
                if (span.Picture is { } picture)
                {
                    // Centred in the line, then moved by Lower: a picture 20 high in a line of 28
                    // starts 4 below the line's top.
                    var top = line.Top + (line.Height - picture.Height) / 2 + picture.Lower + down;
                    pictures.Add((picture, new Rect(glyphs[i].X + right, top, picture.Width, picture.Height)));
                }
                else if (span.Look.Underline && glyphs[i].Face != null)
                {
                    AddUnderline(layout, line, glyphs[i], right, down, span.Look.Color);
                }
            }
        }
    }

    /// <summary>
    /// What comes later covers what came before: shadow, outline, letters, underlines, pictures.
    /// The shadow gets the outline's width too, so that it has the shape of the outlined letters.
    /// Underlines and pictures have neither shadow nor outline.
    /// </summary>
    public void Draw(
        UICanvas canvas, Color color, float outlineWidth, Color outlineColor, Vector2 shadowOffset, Color shadowColor, float thicken = 0)
    {
        if (shadowColor.A > 0 && shadowOffset != Vector2.Zero)
        {
            foreach (var part in parts)
                canvas.DrawText(part.Blob, shadowOffset, shadowColor, outlineWidth);
        }

        if (outlineWidth > 0)
        {
            foreach (var part in parts)
                canvas.DrawText(part.Blob, Vector2.Zero, outlineColor, outlineWidth);
        }

        foreach (var part in parts)
        {
            if (thicken > 0)
                canvas.DrawText(part.Blob, Vector2.Zero, part.Color ?? color, thicken);
            canvas.DrawText(part.Blob, Vector2.Zero, part.Color ?? color, 0);
        }

        foreach (var (area, own) in lines)
            canvas.FillRect(area, own ?? color);
        foreach (var (picture, area) in pictures)
        {
            // An unknown picture keeps its room in the line but draws nothing.
            if (picture.Picture != null)
                canvas.DrawPicture(picture.Picture, area, Color.White, Blend.Normal, Flip.None);
        }
    }

    public void Dispose() => Clear();

    /// <summary>
    /// The free room may be negative when the text is larger than the box: with 100 for a line of
    /// 140, Center gives -20, so it sticks out equally on both sides, and End gives -40.
    /// </summary>
    internal static float Shift(Align align, float free) => align switch { Align.Center => free / 2, Align.End => free, _ => 0 };

    private void Clear()
    {
        foreach (var part in parts)
            part.Blob.Dispose();
        parts.Clear();
        pictures.Clear();
        lines.Clear();
    }

    /// <summary>
    /// Whether an earlier letter span has the same colour, null included. Picture spans don't
    /// count, as Prepare makes no part for them.
    /// </summary>
    private static bool IsDone(TextLayout layout, int span)
    {
        for (var i = 0; i < span; i++)
        {
            if (layout.Spans[i].Picture == null && layout.Spans[i].Look.Color == layout.Spans[span].Look.Color)
                return true;
        }

        return false;
    }

    private void AddPart(TextLayout layout, Color? color, Align align, float width, float down, int end)
    {
        SKFont? font = null;
        Numbers.Clear();
        Places.Clear();
        var any = false;
        var glyphs = layout.Glyphs;
        foreach (var line in layout.Lines)
        {
            var right = Shift(align, width - line.Width);
            for (var i = line.Start; i < Math.Min(line.Start + line.Count, end); i++)
            {
                ref readonly var glyph = ref glyphs[i];
                // Pictures and line feeds have no face, and a space has nothing to draw.
                if (glyph.Face == null || glyph.Letter == ' ')
                    continue;

                var span = layout.Spans[glyph.Span];
                if (span.Look.Color != color)
                    continue;

                var its = glyph.Face.At(layout.SizeOf(span), span.Look.Italic, glyph.IsThickened);
                // A run has a single font, so the letters gathered so far must be handed over
                // before the font changes.
                if (its != font)
                {
                    Flush(font);
                    font = its;
                }

                any = true;
                Numbers.Add(glyph.Number);
                Places.Add(new SKPoint(glyph.X + right, line.Baseline + down));
            }
        }

        // A colour may have no visible letter, for example if its span holds only spaces or lies
        // beyond the letters to show.
        if (!any)
            return;

        // The last run has no change of font after it and is still waiting. Build then joins the
        // runs into one blob and leaves the builder empty for the next colour.
        Flush(font);
        if (Builder.Build() is { } blob)
            parts.Add(new Part(blob, color));
    }

    private static void Flush(SKFont? font)
    {
        // At the first letter there is no font yet, and nothing to hand over.
        if (font == null || Numbers.Count == 0)
            return;

        Builder.AddPositionedRun(
            System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Numbers), font,
            System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Places));
        Numbers.Clear();
        Places.Clear();
    }

    private void AddUnderline(TextLayout layout, in TextLine line, in TextGlyph glyph, float right, float down, Color? color)
    {
        var size = layout.SizeOf(layout.Spans[glyph.Span]);
        var thickness = Math.Max(1, size / 16);
        var area = new Rect(glyph.X + right, line.Baseline + size * 0.12f + down, layout.WidthOf(glyph), thickness);
        // Letters side by side share one bar, which also bridges the letter spacing: areas from 0
        // to 10 and 11 to 21 become one of width 21. The heights can be compared exactly because
        // letters of the same line and size get them from the same sum. Another size, colour or
        // line starts a new bar.
        if (lines.Count > 0 && lines[^1].Color == color && lines[^1].Area.Y == area.Y && Math.Abs(lines[^1].Area.Right - area.X) < size)
        {
            var before = lines[^1].Area;
            lines[^1] = (before with { Width = area.Right - before.X }, color);
        }
        else
        {
            lines.Add((area, color));
        }
    }

    private readonly record struct Part(SKTextBlob Blob, Color? Color);
}
