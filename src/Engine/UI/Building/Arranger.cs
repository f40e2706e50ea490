/*
 * Lays out a component's elements and finds the component's own size. Arrange first takes the
 * sizes that need no other element, then settles the elements inside the component's size. If a
 * side of the component is not a plain number, an extra pass with that side at 0 comes first, and
 * the side is read from the element it follows or from the content. Settle recurses into the
 * elements that a rule refers to, so list order does not matter; settled, room and stubTop belong
 * to one pass and are reset by SettleAll.
 */
using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>Sets the first positions and sizes of a new component's elements. Later changes are applied as differences.</summary>
internal sealed class Arranger
{
    /// <summary>Distance between elements without a position, which are stacked vertically.</summary>
    private const float StubGap = 8;

    private readonly UIComponent owner;
    private readonly LayoutItem item;
    private readonly bool[] settled;
    private Vector2 room;
    private float stubTop;

    public Arranger(UIComponent owner, ItemPlan plan)
    {
        this.owner = owner;
        item = plan.Item;
        settled = new bool[item.Elements.Count];
    }

    public void Arrange()
    {
        for (var i = 0; i < settled.Length; i++)
            TakeOwnSize(i);

        var fixedWidth = Fixed(item.Horizontal.Size);
        var fixedHeight = Fixed(item.Vertical.Size);
        if (fixedWidth == null || fixedHeight == null)
        {
            SettleAll(new Vector2(fixedWidth ?? 0, fixedHeight ?? 0));
            var content = Content();
            // The followed element has its size only after the pass above. Content is the fallback
            // when the rule is unset or names no element.
            fixedWidth ??= Following(item.Horizontal.Size, true) ?? content.X;
            fixedHeight ??= Following(item.Vertical.Size, false) ?? content.Y;
        }

        owner.SetInitialSize(fixedWidth.Value, fixedHeight.Value);
        // Needed even after a first pass, because that one placed the elements in a room whose
        // unknown sides were 0.
        SettleAll(owner.Size);
    }

    /// <summary>
    /// Null means that the size is not a plain number and has to come from somewhere else.
    /// </summary>
    private static float? Fixed(in LayoutRule rule) => rule.IsSet && rule.Of == LayoutRule.Nothing ? rule.Offset : null;

    private float? Following(in LayoutRule rule, bool across)
    {
        if (!rule.IsSet || rule.Of < 0)
            return null;

        // With a share of 1 and an offset of 20, a part 100 wide gives 120.
        var part = owner.PartAt(rule.Of);
        return rule.Share * (across ? part.Width : part.Height) + rule.Offset;
    }

    /// <summary>Sets sizes that are plain numbers, and those of rows and columns from their content; members come before their group.</summary>
    private void TakeOwnSize(int index)
    {
        var part = owner.PartAt(index);
        var element = item.Elements[index];
        // An axis without a plain number keeps the size that the part already has.
        var width = Fixed(element.Horizontal.Size);
        var height = Fixed(element.Vertical.Size);
        if (width != null || height != null)
            part.Resize(width ?? part.Width, height ?? part.Height);
        (part as TextField)?.Measure();
        (part as Group)?.Arrange();
    }

    private void SettleAll(Vector2 size)
    {
        // Rules that refer to the container work inside the padding: a width of 200 with 20 of
        // padding leaves 160 only if PaddingAcross is 40, since it is subtracted once.
        room = size - new Vector2(owner.PaddingAcross, owner.PaddingAlong);
        stubTop = 0;
        Array.Clear(settled);
        for (var i = 0; i < settled.Length; i++)
            Settle(i);
    }

    private void Settle(int index)
    {
        if (settled[index])
            return;

        // Marked before the recursion, so that elements whose rules refer to each other end here
        // instead of recursing forever; the second one then reads the first one's box as it
        // stands.
        settled[index] = true;
        var element = item.Elements[index];
        var part = owner.PartAt(index);
        if (element.Group != LayoutElement.NoGroup)
        {
            // The group goes first because its box can be the container that this element is
            // solved against.
            Settle(element.Group);
            if (ItemPlan.FlowOf(item.Elements[element.Group]) != Flow.None)
                return; // the row or column has placed it
        }

        if (part is Group { IsBox: false })
            return;

        SettleFirst(element.Horizontal);
        SettleFirst(element.Vertical);
        var (left, width) = UIObject.Solve(
            element.Horizontal, part.Width, of => Box(part, of, true), Box(part, LayoutRule.Container, true).Start);
        // The width is settled before the vertical axis: measuring the text again can change
        // part.Height, which is read below.
        if (width != part.Width)
            part.Resize(width, part.AskedSize.Y);
        (part as TextField)?.Measure();

        // Stubs stack in list order: one at 0 with a height of 20 puts the next at 28. A stub
        // without height takes no gap.
        var isStub = !element.Vertical.HasPlace && element.Group == LayoutElement.NoGroup;
        var otherwise = isStub ? stubTop : Box(part, LayoutRule.Container, false).Start;
        var (top, height) = UIObject.Solve(element.Vertical, part.Height, of => Box(part, of, false), otherwise);
        if (height != part.Height)
            part.Resize(part.AskedSize.X, height);
        if (isStub && part.Height > 0)
            stubTop = top + part.Height + StubGap;

        if (part.PivotIsAnchor && element.Horizontal is { Start.IsSet: true, End.IsSet: false }
            && element.Vertical is { Start.IsSet: true, End.IsSet: false })
            part.MoveTo(new Vector2(left, top)); // "at" names the place of the pivot then
        else
            part.MoveCornerTo(left, top);
    }

    private void SettleFirst(in LayoutAxis axis)
    {
        SettleFirst(axis.Start);
        SettleFirst(axis.Middle);
        SettleFirst(axis.End);
        SettleFirst(axis.Size);
    }

    private void SettleFirst(in LayoutRule rule)
    {
        if (rule.IsSet && rule.Of >= 0)
            Settle(rule.Of);
    }

    private (float Start, float Size) Box(UIObject part, int of, bool across)
    {
        // A sibling's box if the rule names one, otherwise the box of the part's container, or the
        // component's room starting at 0 if it has none.
        var box = of >= 0 ? owner.PartAt(of).Box : UIComponent.ContainerOf(part)?.Box ?? new Rect(0, 0, room.X, room.Y);
        return across ? (box.X, box.Width) : (box.Y, box.Height);
    }

    /// <summary>
    /// The size that the elements need. For those that are aligned to the right or the middle, their distance from there is included.
    /// </summary>
    private Vector2 Content()
    {
        // Starting from zero keeps the content size from going negative. Group members are left
        // out here.
        var size = Vector2.Zero;
        for (var i = 0; i < settled.Length; i++)
        {
            var element = item.Elements[i];
            var part = owner.PartAt(i);
            if (element.Group != LayoutElement.NoGroup || part is Group { IsBox: false })
                continue;

            size = Vector2.Max(size, new Vector2(
                Needs(element.Horizontal, part.Left, part.Width), Needs(element.Vertical, part.Top, part.Height)));
        }

        return size + new Vector2(owner.PaddingAcross, owner.PaddingAlong);
    }

    /// <summary>
    /// Gives the extent that one axis asks of the component. Offsets are used for the end and the
    /// middle because the start was solved in a room that may have been 0. A size of 50 held 10
    /// before the end (offset -10) needs 60; held 5 off the middle it also needs 60, as the shift
    /// counts on both sides.
    /// </summary>
    private static float Needs(in LayoutAxis axis, float start, float size)
    {
        if (axis.Start.IsSet && axis.End.IsSet)
            return axis.Start.Offset - axis.End.Offset; // stretches, so it asks for nothing but its margins
        if (axis.End is { IsSet: true, Of: LayoutRule.Container })
            return size - axis.End.Offset;
        if (axis.Middle is { IsSet: true, Of: LayoutRule.Container })
            return size + 2 * Math.Abs(axis.Middle.Offset);
        return start + size;
    }
}
