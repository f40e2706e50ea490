/*
 * Draws the field's text with its selection, composition line and blinking caret, and turns touch
 * points into text indexes. PlaceOf leads from an index to a rectangle and IndexAt from a point to
 * an index. Both work in unscrolled coordinates, so touches add the scroll offset and Draw shifts
 * the canvas by it. Draw settles that offset before it paints, and touches use the value left by
 * the last Draw.
 */
using System.Numerics;
using Engine.UI.Texts;

namespace Engine.UI;

/// <summary>Where caret and selection stand among the letters, for drawing and for touches.</summary>
public partial class TextInput
{
    private const float CaretWidth = 3;

    private float scrolled;

    // Draw does it, since the letters may be scrolled.
    private protected override bool CutsToBox => false;

    internal override void Draw(UICanvas canvas)
    {
        Measure();
        var isFocused = Focused == this;
        // The composition is shown inserted at the caret, so with the caret at 3 and 2 letters
        // into the composition the place is that of index 5.
        var place = isFocused ? PlaceOf(caret + CompositionCaretShift) : default;
        // Without focus the X is 0, which scrolls the text back to its beginning.
        if (SingleLine)
            KeepInView(place.X);
        var outer = canvas.BeginClip(new Rect(-2, 0, Width + 4, Height));
        canvas.Move(new Vector2(-scrolled, 0));
        if (isFocused)
            DrawMarks(canvas);
        base.Draw(canvas);
        if (isFocused && Time.SinceStart % 1 < 0.5)
            canvas.FillRect(new Rect(place.X, place.Y, CaretWidth, place.Height), Color);
        canvas.Move(new Vector2(scrolled, 0));
        canvas.EndClip(outer);
        if (isFocused)
            TellTextArea();
    }

    private int CompositionCaretShift => composition.Length == 0 ? 0 : Math.Clamp(compositionCaret, 0, composition.Length);

    private void BeginTouch(EventContext touch)
    {
        // Focus comes first because it puts the caret at the end of the text, which would undo the
        // touched place.
        Focus();
        touch.CaptureTouch();
        Caret = IndexAt(FromRoot(touch.Position) + new Vector2(scrolled, 0));
        if (touch.ClickCount > 1)
            SelectAll();
    }

    /// <summary>
    /// Writes the field and not the property, which would also move the anchor; the anchor stays
    /// where the touch began, so dragging selects.
    /// </summary>
    private void MoveTouch(EventContext touch) => caret = IndexAt(FromRoot(touch.Position) + new Vector2(scrolled, 0));

    private void KeepInView(float x)
    {
        // Scrolls only as far as needed: at width 100 and offset 0, a caret at 150 gives 150 + 3 -
        // 100 = 53. A caret between both edges changes nothing.
        if (Lines.Width <= Width)
            scrolled = 0;
        else if (x < scrolled)
            scrolled = x;
        else if (x + CaretWidth > scrolled + Width)
            scrolled = x + CaretWidth - Width;
    }

    /// <summary>Draws the background of the selection and the line under a composition.</summary>
    private void DrawMarks(UICanvas canvas)
    {
        var isComposing = composition.Length > 0;
        // These indexes count letters as shown, composition included.
        var (start, end) = isComposing ? (caret, caret + composition.Length) : (SelectionStart, SelectionStart + SelectionLength);
        if (start == end)
            return;

        var down = TextPainter.Shift(VerticalAlign, Height - Lines.Height);
        foreach (var line in Lines.Lines)
        {
            var first = Math.Max(start, SourceOf(line.Start));
            var last = Math.Min(end, SourceOf(line.Start + line.Count));
            if (first >= last)
                continue;

            var from = PlaceOf(first).X;
            // A range that reaches the line's end takes the line's right edge, because PlaceOf
            // would answer with the start of the next line.
            var to = last < SourceOf(line.Start + line.Count) || line.Count == 0
                ? PlaceOf(last).X
                : TextPainter.Shift(Align, Width - line.Width) + line.Width;
            var area = new Rect(from, line.Top + down, to - from, line.Height);
            canvas.FillRect(
                isComposing ? area with { Y = area.FarY - 4, Height = 3 } : area, Color.WithAlpha(isComposing ? Color.A : 0.25f));
        }
    }

    /// <summary>
    /// Past the last glyph it gives the length of text and composition, which serves as the
    /// exclusive end of the last line.
    /// </summary>
    private int SourceOf(int glyph) => glyph < Lines.Glyphs.Length ? Lines.Glyphs[glyph].Source : Text.Length + composition.Length;

    /// <summary>The rectangle of the caret before the letter of that index.</summary>
    private Rect PlaceOf(int index)
    {
        Measure();
        var isEmpty = Text.Length + composition.Length == 0;
        var down = TextPainter.Shift(VerticalAlign, Height - Lines.Height);
        var lines = Lines.Lines;
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i];
            var left = TextPainter.Shift(Align, Width - line.Width);
            // The glyphs may be those of the prompt here, so they say nothing about the caret.
            if (isEmpty)
                return new Rect(left, line.Top + down, 0, line.Height);

            for (var at = line.Start; at < line.Start + line.Count; at++)
            {
                // The comparison is not for equality, since an index may lie within a letter and
                // have no glyph of its own.
                if (Lines.Glyphs[at].Source >= index)
                    return new Rect(left + Lines.Glyphs[at].X, line.Top + down, 0, line.Height);
            }

            if (i == lines.Length - 1)
            {
                var end = line.Count > 0
                    ? Lines.Glyphs[line.Start + line.Count - 1].X + Lines.WidthOf(Lines.Glyphs[line.Start + line.Count - 1])
                    : 0;
                return new Rect(left + end, line.Top + down, 0, line.Height);
            }
        }

        return new Rect(0, 0, 0, FontSize);
    }

    private int IndexAt(Vector2 point)
    {
        Measure();
        if (Text.Length == 0)
            return 0;

        var down = TextPainter.Shift(VerticalAlign, Height - Lines.Height);
        var lines = Lines.Lines;
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i];
            // A point above all lines counts for the first line, one below them for the last.
            if (point.Y >= line.Top + line.Height + down && i < lines.Length - 1)
                continue;

            var x = point.X - TextPainter.Shift(Align, Width - line.Width);
            for (var at = line.Start; at < line.Start + line.Count; at++)
            {
                var glyph = Lines.Glyphs[at];
                // The nearer edge wins: for a glyph at 20 that is 10 wide, 24 gives its own index
                // and 26 goes on to the next. A line break ends the search, so that the caret
                // stays on the touched line. The limit matters during a composition, whose glyphs
                // can have indexes beyond the text.
                if (glyph.Letter == '\n' || x < glyph.X + Lines.WidthOf(glyph) / 2)
                    return Math.Min(glyph.Source, Text.Length);
            }

            return i < lines.Length - 1 ? Math.Min(SourceOf(line.Start + line.Count), Text.Length) : Text.Length;
        }

        return Text.Length;
    }

    private void TellTextArea()
    {
        // Takes the start of the composition, not the caret within it.
        var place = PlaceOf(caret);
        var corner = ToRoot(new Vector2(place.X - scrolled, place.Y));
        Engine.Window.Input.TextArea = new Rect(corner.X, corner.Y, CaretWidth, place.Height);
    }
}
