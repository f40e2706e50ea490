/*
 * Places a list's items and returns the size they take up. Arrange works out the room inside the
 * padding and picks a method by layout: Lines for columns, rows and wrapping, Pages for the rest.
 * Lines asks FindLine for one line at a time, places its items, and finally shifts everything if
 * the list is aligned to the centre or end. For layouts that run sideways, sizes are flipped on
 * the way in and positions and the total are flipped back on the way out.
 */
using System.Numerics;

namespace Engine.UI;

/// <summary>Arranges the items of a list in lines.</summary>
internal static class ListArranger
{
    /// <summary>Returns the size that all of them take.</summary>
    public static Vector2 Arrange(UIList list, ReadOnlySpan<UIObject> items)
    {
        var room = new Vector2(list.Width - list.PaddingAcross, list.Height - list.PaddingAlong);
        var gap = new Vector2(list.ColumnGap, list.LineGap);
        return list.Layout switch
        {
            ListLayout.Column => Lines(list, items, room, gap, 1, flipped: false),
            ListLayout.Row => Lines(list, items, Flip(room), Flip(gap), 1, flipped: true),
            ListLayout.WrapRows => Lines(list, items, room, gap, list.ColumnCount, flipped: false),
            ListLayout.WrapColumns => Lines(list, items, Flip(room), Flip(gap), list.LineCount, flipped: true),
            _ => Pages(list, items, room, gap),
        };
    }

    /// <summary>
    /// Arranges lines from top to bottom. Columns are the same with the axes exchanged, so everything here is written for horizontal
    /// lines, and <paramref name="flipped"/> exchanges the axes.
    /// </summary>
    /// <param name="perLine">0 for as many as fit.</param>
    private static Vector2 Lines(UIList list, ReadOnlySpan<UIObject> items, Vector2 room, Vector2 gap, int perLine, bool flipped)
    {
        // After flipping, "across" is vertical on screen, so the two alignments trade places as
        // well.
        var acrossAlign = flipped ? list.VerticalAlign : list.Align;
        var alongAlign = flipped ? list.Align : list.VerticalAlign;
        var size = Vector2.Zero;
        var start = 0;
        var top = 0f;
        // Has to come before the lines are measured, since FindLine reads the new sizes. With
        // several items in a line, Stretch does nothing and they start at 0.
        if (acrossAlign == Align.Stretch && perLine == 1)
        {
            foreach (var item in items)
                item.Resize(flipped ? item.AskedSize.X : room.X, flipped ? room.X : item.AskedSize.Y, keepsEdge: false);
        }

        while (start < items.Length)
        {
            var (end, line) = FindLine(list, items, start, room.X, gap.X, perLine, flipped);
            if (line.Y < 0)
                break; // only hidden ones are left

            // A line wider than the room starts at 0 instead of a negative place, so its beginning
            // stays in reach.
            var x = acrossAlign switch { Align.Center => Math.Max(0, room.X - line.X) / 2, Align.End => Math.Max(0, room.X - line.X), _ => 0 };
            for (var i = start; i < end; i++)
            {
                if (list.SkipHidden && !items[i].IsShown)
                    continue;

                Place(items[i], new Vector2(x, top), flipped);
                x += Size(items[i], flipped).X + gap.X;
            }

            // Counts no gap after the last line.
            size = new Vector2(Math.Max(size.X, line.X), top + line.Y);
            top += line.Y + gap.Y;
            start = end;
        }

        var free = room.Y - size.Y;
        // The pattern takes both names together, so free > 0 is required for Center and End alike.
        // With 500 of room and 300 used, Center moves the items by 100 and End by 200.
        if (free > 0 && alongAlign is Align.Center or Align.End)
        {
            var down = alongAlign == Align.Center ? free / 2 : free;
            foreach (var item in items)
                item.MoveTo(item.Position + (flipped ? new Vector2(down, 0) : new Vector2(0, down)));
        }

        return flipped ? Flip(size) : size;
    }

    /// <summary>
    /// Returns the index after the line and the line's size. Hidden items that are skipped are
    /// passed over, but still count towards the index.
    /// </summary>
    private static (int End, Vector2 Size) FindLine(
        UIList list, ReadOnlySpan<UIObject> items, int start, float room, float gap, int perLine, bool flipped)
    {
        // A height of -1 marks a line without any item to place; even an item of height 0 raises
        // it to 0.
        var size = new Vector2(0, -1);
        var count = 0;
        var i = start;
        for (; i < items.Length; i++)
        {
            if (list.SkipHidden && !items[i].IsShown)
                continue;

            var own = Size(items[i], flipped);
            var width = count == 0 ? own.X : size.X + gap + own.X;
            // The first item is taken however wide it is, so each line makes progress and the loop
            // in Lines ends. A fixed count ignores the width. Otherwise, with room 300, gap 10 and
            // items 100 wide, two take 210 and a third would need 320, so it starts the next line.
            // The 0.05 absorbs rounding.
            if (count > 0 && (perLine > 0 ? count >= perLine : width > room + 0.05f))
                break;

            size = new Vector2(width, Math.Max(size.Y, own.Y));
            count++;
        }

        return (i, size);
    }

    /// <summary>Arranges lines in pages of the view's size, side by side.</summary>
    private static Vector2 Pages(UIList list, ReadOnlySpan<UIObject> items, Vector2 room, Vector2 gap)
    {
        var page = 0;
        var place = Vector2.Zero;
        var lineHeight = 0f;
        var (column, line) = (0, 0);
        foreach (var item in items)
        {
            if (list.SkipHidden && !item.IsShown)
                continue;

            var size = item.Size;
            if (column > 0 && (list.ColumnCount > 0 ? column >= list.ColumnCount : place.X + size.X > room.X + 0.05f))
            {
                place = new Vector2(0, place.Y + lineHeight + gap.Y);
                (column, lineHeight) = (0, 0);
                line++;
            }

            // A page can end only where a line begins, and only if it already has a line, so an
            // item taller than the view still gets a place. With 3 columns and 2 lines, the
            // seventh item opens the second page.
            if (column == 0 && line > 0 && (list.LineCount > 0 ? line >= list.LineCount : place.Y + size.Y > room.Y + 0.05f))
            {
                place = Vector2.Zero;
                line = 0;
                page++;
            }

            item.MoveCornerTo(page * room.X + place.X, place.Y);
            place.X += size.X + gap.X;
            lineHeight = Math.Max(lineHeight, size.Y);
            column++;
        }

        // Counts whole pages, even if the last is partly filled, and one page for an empty list.
        return new Vector2((page + 1) * room.X, room.Y);
    }

    private static void Place(UIObject item, Vector2 corner, bool flipped)
    {
        if (flipped)
            corner = Flip(corner);
        item.MoveCornerTo(corner.X, corner.Y);
    }

    private static Vector2 Size(UIObject item, bool flipped) => flipped ? Flip(item.Size) : item.Size;

    /// <summary>
    /// Undoes itself when applied twice, so the same method converts in both directions.
    /// </summary>
    private static Vector2 Flip(Vector2 value) => new(value.Y, value.X);
}
