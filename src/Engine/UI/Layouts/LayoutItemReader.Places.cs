/*
 * Reads the attributes that place and size an element and turns them into up to four rules for
 * each axis: start, middle, end and size. ReadPlace goes from the general attributes to the single
 * ones, so that a later one replaces what an earlier one has set. A rule names what it follows
 * (the container, a brother or nothing), a share of it and an offset to add. Values that can't be
 * read are reported through Problem and leave the rule as it was, so reading goes on.
 */
namespace Engine.UI.Layouts;

/// <summary>Places and sizes: distances from the parent, from brothers, and plain numbers.</summary>
internal sealed partial class LayoutItemReader
{
    /// <summary>
    /// The order matters: 'left' replaces the left edge from 'fill' or 'at', and 'width' replaces
    /// the one from 'size'. Self is the index of the element, so that it can't follow itself.
    /// </summary>
    private void ReadPlace(LayoutNode node, int self, ref LayoutAxis horizontal, ref LayoutAxis vertical)
    {
        ReadFill(node, ref horizontal, ref vertical);
        if (TryPoint(node, "at", out var x, out var y))
        {
            horizontal.Start = new LayoutRule(LayoutRule.Container, 0, x);
            vertical.Start = new LayoutRule(LayoutRule.Container, 0, y);
        }

        ReadPlainSize(node, ref horizontal, ref vertical);
        ReadRule(node, "left", self, ref horizontal.Start);
        ReadRule(node, "center", self, ref horizontal.Middle);
        ReadRule(node, "right", self, ref horizontal.End);
        ReadRule(node, "width", self, ref horizontal.Size);
        ReadRule(node, "top", self, ref vertical.Start);
        ReadRule(node, "middle", self, ref vertical.Middle);
        ReadRule(node, "bottom", self, ref vertical.End);
        ReadRule(node, "height", self, ref vertical.Size);
        // Two rules fix an axis and a third would contradict them. fill="8" with width="100" sets
        // start, end and size and is reported, while fill="8" with left="20" only replaces the
        // start.
        if (Count(horizontal) > 2 || Count(vertical) > 2)
            Problem(node, "places and sizes contradict each other: two along an axis are enough");
    }

    /// <summary>A size that follows one of its own children belongs to the item, not to the place where it stands.</summary>
    private void TakeFittingSize(LayoutNode node, string own, ref LayoutAxis axis)
    {
        var attribute = node.Find(own);
        var dot = attribute?.Value.IndexOf('.') ?? -1;
        // A dot alone proves nothing: in "12.5" the part before it is "12", which is a number and
        // normally no element. Only a known name in front makes it a size that follows a child.
        if (dot <= 0 || !elementsByName.ContainsKey(attribute!.Value.Substring(0, dot)))
            return;

        // Passes -1 as self, since the item isn't one of its own children and may follow any of
        // them.
        ReadRule(node, own, -1, ref axis.Size);
        // Removed so that the place of the item isn't read from the same attribute again.
        node.Attributes.Remove(attribute);
    }

    private static int Count(LayoutAxis axis) =>
        (axis.Start.IsSet ? 1 : 0) + (axis.Middle.IsSet ? 1 : 0) + (axis.End.IsSet ? 1 : 0) + (axis.Size.IsSet ? 1 : 0);

    private void ReadPlainSize(LayoutNode node, ref LayoutAxis horizontal, ref LayoutAxis vertical)
    {
        if (TryPoint(node, "size", out var width, out var height))
        {
            horizontal.Size = new LayoutRule(LayoutRule.Nothing, 0, width);
            vertical.Size = new LayoutRule(LayoutRule.Nothing, 0, height);
        }

        // A plain 'width' or 'height' wins over 'size'. Anything else, such as "50%", is left to
        // ReadRule.
        if (node.Find("width") is { } wide && LayoutText.TryNumber(wide.Value, out width))
            horizontal.Size = new LayoutRule(LayoutRule.Nothing, 0, width);
        if (node.Find("height") is { } high && LayoutText.TryNumber(high.Value, out height))
            vertical.Size = new LayoutRule(LayoutRule.Nothing, 0, height);
    }

    private void ReadFill(LayoutNode node, ref LayoutAxis horizontal, ref LayoutAxis vertical)
    {
        if (node.Take("fill") is not { } attribute)
            return;

        if (!TryEdges(attribute.Value, out var edges))
        {
            Problem(node, attribute, "'fill' takes one margin, two (across, along) or four (left, top, right, bottom)");
            return;
        }

        // The far edges are a full share of the container minus the margin. With fill="10 20" in a
        // container 300 wide, the left edge is at 10 and the right one at 300 - 10 = 290.
        horizontal.Start = new LayoutRule(LayoutRule.Container, 0, edges.X);
        vertical.Start = new LayoutRule(LayoutRule.Container, 0, edges.Y);
        horizontal.End = new LayoutRule(LayoutRule.Container, 1, -edges.Z);
        vertical.End = new LayoutRule(LayoutRule.Container, 1, -edges.W);
    }

    private static bool TryEdges(string text, out LayoutValue edges)
    {
        edges = default;
        if (!LayoutText.TryNumbers(text, out var numbers))
            return false;

        // X, Y, Z and W stand for left, top, right and bottom. Three numbers, or any other amount,
        // end in the default and return false.
        edges = numbers.Length switch
        {
            1 => new LayoutValue(numbers[0], numbers[0], numbers[0], numbers[0]),
            2 => new LayoutValue(numbers[0], numbers[1], numbers[0], numbers[1]),
            4 => new LayoutValue(numbers[0], numbers[1], numbers[2], numbers[3]),
            _ => default,
        };
        return numbers.Length is 1 or 2 or 4;
    }

    /// <summary>
    /// False both when the attribute is missing and when it is wrong; only the second is reported.
    /// Callers then keep the rules they have.
    /// </summary>
    private bool TryPoint(LayoutNode node, string name, out float x, out float y)
    {
        x = y = 0;
        if (node.Take(name) is not { } attribute)
            return false;

        if (!LayoutText.TryNumbers(attribute.Value, out var numbers) || numbers.Length != 2)
        {
            Problem(node, attribute, $"'{name}' takes two numbers");
            return false;
        }

        x = numbers[0];
        y = numbers[1];
        return true;
    }

    /// <summary>"16", "50%", "50% 16", "icon.right" or "icon.right 16".</summary>
    private void ReadRule(LayoutNode node, string own, int self, ref LayoutRule rule)
    {
        if (node.Take(own) is not { } attribute)
            return;

        var isSize = own is "width" or "height";
        // Distances from the right and bottom count inwards, so their offset is negated:
        // right="16" becomes share 1 and offset -16.
        var isEnd = own is "right" or "bottom";
        var words = LayoutText.Words(attribute.Value);
        var offset = 0f;
        if (words.Length == 1 && LayoutText.TryNumber(words[0], out offset))
        {
            // A single number is an absolute size, or a distance from the container's matching
            // edge or middle. center="5" gives share 0.5 and offset 5, which is five to the right
            // of the middle.
            rule = isSize
                ? new LayoutRule(LayoutRule.Nothing, 0, offset)
                : new LayoutRule(LayoutRule.Container, isEnd ? 1 : own is "center" or "middle" ? 0.5f : 0, isEnd ? -offset : offset);
            return;
        }

        if (words.Length is not (1 or 2) || (words.Length == 2 && !LayoutText.TryNumber(words[1], out offset)))
        {
            Problem(node, attribute, $"'{own}' takes a distance, a share (50%) or a brother's edge and a distance (icon.right 16)");
            return;
        }

        var (target, share, mistake) = words[0].EndsWith("%", StringComparison.Ordinal)
            ? ShareOfContainer(words[0], own)
            : EdgeOfBrother(words[0], own, self);
        if (mistake != null)
            Problem(node, attribute, mistake);
        else
            rule = new LayoutRule(target, share, isEnd ? -offset : offset);
    }

    /// <param name="text">"50%".</param>
    private static (short Target, float Share, string? Mistake) ShareOfContainer(string text, string own)
    {
        if (!LayoutText.TryNumber(text.Substring(0, text.Length - 1), out var percent))
            return (0, 0, $"'{text}' is no share");

        // For 'center' and 'middle' the share is counted from the middle, and for 'right' and
        // 'bottom' from the far edge. "10%" gives 0.1 for left or width, 0.6 for center and 0.9
        // for right.
        var share = percent / 100;
        if (own is "center" or "middle")
            share += 0.5f;
        return (LayoutRule.Container, own is "right" or "bottom" ? 1 - share : share, null);
    }

    /// <param name="text">"icon.right".</param>
    private (short Target, float Share, string? Mistake) EdgeOfBrother(string text, string own, int self)
    {
        // Splits at the last dot, so a name that has dots itself still works: "a.b.right" is the
        // right edge of "a.b".
        var dot = text.LastIndexOf('.');
        if (dot <= 0 || !elementsByName.TryGetValue(text.Substring(0, dot), out var brother) || brother == self)
            return (0, 0, $"'{text}' names no edge of another element, such as icon.right");

        var edge = text.Substring(dot + 1);
        // The order of the words is used below: the index times 0.5 gives the share 0, 0.5 or 1
        // for the three edges, and index 3 is the size. Words of the other axis aren't found, so
        // 'left' can't follow 'top'.
        var along = own is "left" or "center" or "right" or "width" ? "left center right width" : "top middle bottom height";
        var place = Array.IndexOf(LayoutText.Words(along), edge);
        var isSize = own is "width" or "height";
        // A size may only follow a size and an edge only an edge: width="icon.width" works, while
        // left="icon.width" is a mistake.
        return place < 0 || (place == 3) != isSize
            ? (0, 0, $"'{own}' cannot follow '{edge}'")
            : ((short)brother, isSize ? 1 : place * 0.5f, null);
    }

    private void CheckPlaceInGroup(LayoutNode node, LayoutElement element)
    {
        if (element.Group == LayoutElement.NoGroup)
            return;

        // Needs the group to be in the list already. Groups stand after their members, so this
        // can't run while a member is being read.
        var flow = item.Elements[element.Group].Find(LayoutProperty.Flow);
        // A group without a flow only bundles its members, so any place is allowed. A row refuses
        // a horizontal place and a column a vertical one, while a grid refuses both; the other
        // axis stays free.
        var kind = flow == null ? Flow.None : (Flow)(int)flow.Value.Value.X;
        if ((kind is Flow.Row or Flow.Grid && element.Horizontal.HasPlace)
            || (kind is Flow.Column or Flow.Grid && element.Vertical.HasPlace))
            Problem(node, $"the {kind.ToString().ToLowerInvariant()} places this element along its line itself");
    }
}
