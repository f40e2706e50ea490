/*
 * Sizes and places the members of a row, column or grid, and sizes the group itself where its
 * width or height is not given. Arrange collects the members that take part and hands them to
 * ArrangeLine or ArrangeGrid. A line first settles all sizes and then lets PlaceLine set the
 * positions; a grid does both in one method. Justify spreads free room along the line or among the
 * columns, while align places a member across the line or within its cell.
 */
using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>How a row, a column or a grid places its members.</summary>
public sealed partial class Group
{
    private List<UIObject>? spare; // kept for the next time, so that arranging allocates nothing

    /// <summary>Arranges the members, first horizontally and then vertically, because the height of a text depends on its width.</summary>
    internal void Arrange()
    {
        // A call that comes back here through a resize returns at once, so no second pass disturbs
        // the running one.
        if (flow == Flow.None || isArranging)
            return;

        isArranging = true;
        var shown = Shown;
        if (flow == Flow.Grid)
            ArrangeGrid(shown);
        else
            ArrangeLine(shown);
        // Shown fills the spare list without clearing it, so it must be handed back empty.
        shown.Clear();
        spare = shown;
        isArranging = false;
    }

    private List<UIObject> Shown
    {
        get
        {
            // Reading this takes the spare list away, so read it once per pass and return the list
            // afterwards.
            var shown = spare ?? [];
            spare = null;
            foreach (var member in members)
            {
                // Unless hidden members are skipped, they keep their room.
                if (!skipHidden || (member.Visible && member.ShownByPages))
                    shown.Add(member);
            }

            return shown;
        }
    }

    private void ArrangeLine(List<UIObject> shown)
    {
        var isRow = flow == Flow.Row;
        var spacing = isRow ? gap.X : gap.Y;
        var (left, top, right, bottom) = (padding.X, padding.Y, padding.Z, padding.W);

        // Widths first: a share of the free width in a row, the whole width in a column that stretches.
        if (isRow && widthIsGiven)
            ShareRoom(shown, Width - left - right, spacing, isRow);
        // Comes after the sharing, since a row without a given width is as wide as its members and
        // gaps together.
        var innerWidth = widthIsGiven ? Width - left - right : isRow ? Sum(shown, spacing, isRow) : Most(shown, isRow);
        // A member with its own horizontal place keeps its width.
        if (!isRow)
        {
            // Texts get the whole width in any case: they need it to wrap.
            foreach (var member in shown)
            {
                if (member.Place is not { Horizontal.IsEmpty: false }
                    && (align == Align.Stretch || member is TextField { AutoSize: AutoSize.Height }))
                    member.Resize(innerWidth, member.AskedSize.Y, keepsEdge: false);
            }
        }

        // Heights are shared only now, because the new widths may have changed those of texts.
        if (!isRow && heightIsGiven)
            ShareRoom(shown, Height - top - bottom, spacing, isRow);
        var innerHeight = heightIsGiven ? Height - top - bottom : isRow ? Most(shown, isRow) : Sum(shown, spacing, isRow);
        // Needs the final inner height: in a row without a given height, members of 20 and 35 both
        // become 35.
        if (isRow && align == Align.Stretch)
        {
            foreach (var member in shown)
            {
                if (member.Place is not { Vertical.IsEmpty: false })
                    member.Resize(member.AskedSize.X, innerHeight, keepsEdge: false);
            }
        }

        // Comes before placing, which starts from the group's own Left and Top.
        Resize(innerWidth + left + right, innerHeight + top + bottom);
        PlaceLine(shown, isRow, spacing, new Rect(Left + left, Top + top, innerWidth, innerHeight));
    }

    private void PlaceLine(List<UIObject> shown, bool isRow, float spacing, in Rect inner)
    {
        // Negative if the members need more than there is; middle and end then start before the
        // inner edge.
        var free = (isRow ? inner.Width : inner.Height) - Sum(shown, spacing, isRow);
        var at = (isRow ? inner.X : inner.Y) + RoomBefore(free);
        // For 300 of room and three members of 60 with a gap of 10, 100 is free; each gap becomes
        // 60 and the last member ends at 300. A single member stays at the start.
        if (justify == Justify.Between && shown.Count > 1)
            spacing += free / (shown.Count - 1);

        foreach (var member in shown)
        {
            var (x, y) = isRow
                ? (at, Across(member.Place?.Vertical ?? default, inner.Y, inner.Height, member.Height))
                : (Across(member.Place?.Horizontal ?? default, inner.X, inner.Width, member.Width), at);
            member.MoveCornerTo(x, y);
            at += (isRow ? member.Width : member.Height) + spacing;
        }
    }

    /// <summary>The part of the free room that lies before the first member.</summary>
    private float RoomBefore(float free) => justify switch { Justify.Middle => free / 2, Justify.End => free, _ => 0 };

    /// <summary>A member's own position across the line overrides the line's alignment.</summary>
    private float Across(in LayoutAxis axis, float start, float room, float size)
    {
        if (axis.HasPlace)
            return OwnPlace(axis, start, room, size);

        // Stretch needs no case of its own: stretched members already fill the room and begin at
        // its start.
        return align switch { Align.Middle => start + (room - size) / 2, Align.End => start + room - size, _ => start };
    }

    /// <summary>
    /// The axis is solved against the room of the line, whatever it refers to. Only the start is
    /// used, so the size stays.
    /// </summary>
    private static float OwnPlace(LayoutAxis axis, float start, float room, float size) =>
        Solve(axis, size, _ => (start, room), start).Start;

    private static void ShareRoom(List<UIObject> shown, float room, float spacing, bool isRow)
    {
        var shares = 0f;
        // Gaps and members without a share are taken off first. Of 300 with two gaps of 10 and a
        // fixed member of 80, 200 remain, and shares of 1 and 3 get 50 and 150.
        room -= Math.Max(0, shown.Count - 1) * spacing;
        foreach (var member in shown)
        {
            shares += member.GrowShare;
            if (member.GrowShare == 0)
                room -= isRow ? member.Width : member.Height;
        }

        // Also keeps the division below from dividing by zero.
        if (shares == 0)
            return;

        foreach (var member in shown)
        {
            if (member.GrowShare == 0)
                continue;

            // If the fixed members already fill the line, the growing ones shrink to 0.
            var part = Math.Max(0, room) * member.GrowShare / shares;
            member.Resize(isRow ? part : member.AskedSize.X, isRow ? member.AskedSize.Y : part, keepsEdge: false);
        }
    }

    private static float Sum(List<UIObject> shown, float spacing, bool isRow)
    {
        var sum = Math.Max(0, shown.Count - 1) * spacing;
        foreach (var member in shown)
            sum += isRow ? member.Width : member.Height;
        return sum;
    }

    private static float Most(List<UIObject> shown, bool isRow)
    {
        // Measures across the line, where Sum measures along it; 0 for no members.
        var most = 0f;
        foreach (var member in shown)
            most = Math.Max(most, isRow ? member.Height : member.Width);
        return most;
    }

    private void ArrangeGrid(List<UIObject> shown)
    {
        // All cells have the size of the largest member.
        var cell = Vector2.Zero;
        foreach (var member in shown)
            cell = Vector2.Max(cell, member.Size);

        var inner = Width - padding.X - padding.Z;
        // One gap is added to the width because the last column has none: 320 with cells of 100
        // and gaps of 10 gives 330 / 110 = 3. The 0.01 keeps rounding from losing a column that
        // just fits. With neither columns nor width given, all members share one line.
        var perLine = columns > 0 ? columns
            : widthIsGiven ? Math.Max(1, (int)((inner + gap.X + 0.01f) / Math.Max(1, cell.X + gap.X)))
            : Math.Max(1, shown.Count);
        // Rounds up, so 7 members at 3 per line take 3 lines.
        var lines = (shown.Count + perLine - 1) / perLine;
        // A group without a given width is only as wide as the columns in use.
        var across = Math.Min(perLine, Math.Max(1, shown.Count));
        Resize(
            widthIsGiven ? Width : across * (cell.X + gap.X) - gap.X + padding.X + padding.Z,
            heightIsGiven ? Height : Math.Max(0, lines * (cell.Y + gap.Y) - gap.Y) + padding.Y + padding.W);

        var step = cell + gap;
        var start = new Vector2(Left + padding.X, Top + padding.Y);
        if (widthIsGiven && justify != Justify.Start)
        {
            // Counts all columns, even unused ones, so that positions do not depend on the number
            // of members. With 350 for those three columns 30 is free: middle moves them by 15,
            // between widens each step from 110 to 125.
            var free = inner - (perLine * step.X - gap.X);
            start.X += RoomBefore(free);
            if (justify == Justify.Between && perLine > 1)
                step.X += free / (perLine - 1);
        }

        for (var i = 0; i < shown.Count; i++)
        {
            // Align works in both directions here: a member of 60 by 20 in a cell of 100 by 40
            // moves by 20 and 10 for middle.
            var offset = align switch { Align.Middle => (cell - shown[i].Size) / 2, Align.End => cell - shown[i].Size, _ => Vector2.Zero };
            var place = start + step * new Vector2(i % perLine, i / perLine) + offset;
            shown[i].MoveCornerTo(place.X, place.Y);
        }
    }
}
