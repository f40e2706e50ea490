/*
 * Turns the XML node of one item into a LayoutItem and adds it to the list of the package.
 * ReadItem picks the path by tag: a window, the frames of a movie or font, or Fill, which reads
 * components through ReadContent. ReadElement calls itself by way of groups and repeats, while an
 * element with content written in place gets a reader of its own that shares the lists of items
 * and problems. Mistakes are noted as problems and reading mostly goes on, so that one pass can
 * find several.
 */
namespace Engine.UI.Layouts;

/// <summary>Reads one item: its own attributes, then its controllers, its elements, and last what refers to those by name.</summary>
internal sealed partial class LayoutItemReader
{
    private readonly string package;
    private readonly LayoutStyles styles;
    private readonly List<LayoutItem> items;
    private readonly List<LayoutProblem> problems;
    private readonly LayoutItem item = new();
    /// <summary>
    /// Runs parallel to item.Elements: the node at an index belongs to the element at that index.
    /// Code that adds to one list must add to the other, since ReadContent pairs them for the
    /// references.
    /// </summary>
    private readonly List<LayoutNode> nodes = new();
    /// <summary>
    /// Index in item.Elements by name. Unnamed elements are left out, and of several with the same
    /// name the first keeps the entry.
    /// </summary>
    private readonly Dictionary<string, int> elementsByName = new();

    public LayoutItemReader(string package, LayoutStyles styles, List<LayoutItem> items, List<LayoutProblem> problems)
    {
        this.package = package;
        this.styles = styles;
        this.items = items;
        this.problems = problems;
    }

    /// <summary>
    /// Call it once per reader: the item, its nodes and its names are fields that aren't cleared
    /// between calls. An unknown tag is reported and adds no item.
    /// </summary>
    public void ReadItem(LayoutNode node)
    {
        node = WithStyles(node);
        switch (node.Tag)
        {
            case "window":
                ReadWindow(node);
                return;
            case "movie" or "font":
                ReadFrames(node);
                return;
        }

        if (!TryKind(node, out var kind) || !IsComponent(kind))
        {
            Problem(node, $"<{node.Tag}> is no item; items are component, button, label, progress, combo, window, movie and font");
            return;
        }

        item.Kind = kind;
        item.Name = Required(node, "name");
        item.Id = Optional(node, "id") ?? LayoutPackage.IdFor(item.Name);
        Fill(node);
    }

    /// <summary>Reads all but name and id, and adds the item to the package.</summary>
    private void Fill(LayoutNode node)
    {
        item.File = node.File;
        item.Line = node.Line;
        ReadContent(node);
        ReadPlace(node, -1, ref item.Horizontal, ref item.Vertical);
        // HasPlace asks for a start, a middle or an end, so a bare size passes and stays as the
        // size of the item. The item is added even if this is reported.
        if (item.Horizontal.HasPlace || item.Vertical.HasPlace)
            Problem(node, "an item has a size but no place; it gets one where it is used");

        ReadSettings(node, item.Kind, LayoutUse.Item, item.Settings);
        // Has to follow all other reading, as it goes by the IsRead marks: an attribute first read
        // below this line would count as unread.
        ReportUnread(node);
        items.Add(item);
    }

    /// <summary>
    /// Goes over the children several times, so that their order in the file doesn't matter here:
    /// an element may use a controller written below it, and a reference may name an element that
    /// comes later. Items written in place pass through here too, each with its own reader.
    /// </summary>
    private void ReadContent(LayoutNode node)
    {
        foreach (var child in node.Children)
        {
            if (child.Tag == "controller")
                ReadController(child);
        }

        foreach (var child in node.Children)
        {
            if (child.Tag is not ("controller" or "transition" or "swing" or "on"))
                ReadElement(child, LayoutElement.NoGroup);
        }

        for (var i = 0; i < item.Elements.Count; i++)
            ReadReferences(nodes[i], item.Elements[i], i);

        foreach (var child in node.Children)
        {
            if (child.Tag == "transition")
                ReadTransition(child);
            else if (child.Tag == "swing")
                ReadSwing(child);
        }

        ReadMask(node);
        ReadScrollPages(node);
    }

    private void ReadController(LayoutNode node)
    {
        var controller = new LayoutController
        {
            Name = Required(node, "name"),
            Pages = LayoutText.Names(Optional(node, "pages") ?? "0 1"),
            Line = node.Line,
        };
        if (controller.Pages.Length == 0)
            Problem(node, $"the controller '{controller.Name}' has no pages");

        var initial = node.Find("page");
        if (initial != null)
        {
            // Find leaves the attribute unmarked, so it is marked here, before ReportUnread below.
            // A negative result of PageOf becomes 0, the first page.
            initial.IsRead = true;
            controller.Initial = Math.Max(0, PageOf(controller, initial.Value, initial, node));
        }

        // A second controller of the same name is reported and still added; a search from the
        // front, like the one in LayoutLinks, finds the first.
        if (item.Controllers.Exists(other => other.Name == controller.Name))
            Problem(node, $"there is a controller '{controller.Name}' already");
        item.Controllers.Add(controller);
        ReportUnread(node);
    }

    /// <summary>
    /// Adds the element only after its content is read, so members stand before their group in the
    /// list. The argument is the index of the group around it, NoGroup, or the placeholder that
    /// ReadMembers replaces.
    /// </summary>
    private void ReadElement(LayoutNode original, int group)
    {
        // A body that exists already takes this position instead of one built from the node. The
        // indexer overwrites, so the name leads to the body even if an earlier element had it.
        if (original.Tag == "body" && bodyElement != null)
        {
            elementsByName[bodyElement.Name] = item.Elements.Count;
            item.Elements.Add(bodyElement);
            nodes.Add(original);
            return;
        }

        // Comes before the styles are applied: each copy returns to this method without 'repeat'
        // and gets its styles then.
        var repeat = original.Find("repeat");
        if (repeat != null)
        {
            ReadRepeated(original, repeat, group);
            return;
        }

        var node = WithStyles(original);
        if (!TryKind(node, out var kind))
        {
            Problem(node, $"<{node.Tag}> is no element");
            return;
        }

        var element = new LayoutElement { Kind = kind, Name = Optional(node, "name") ?? "", Group = group, Line = node.Line };
        if (kind == LayoutKind.Group)
            ReadMembers(node, element);
        else if (IsComponent(kind))
            ReadNestedItem(node, element);
        else if (kind == LayoutKind.List)
            ReadCells(node, element);
        else
            node.Children.FindAll(child => child.Tag != "on").ForEach(child => Problem(child, $"<{node.Tag}> holds no <{child.Tag}>"));

        // Count is the index that the element is about to get. It is right only between the
        // reading of the members, which makes the list grow, and the Add below.
        if (element.Name.Length > 0 && !elementsByName.ContainsKey(element.Name))
            elementsByName.Add(element.Name, item.Elements.Count);
        item.Elements.Add(element);
        nodes.Add(node);
    }

    private void ReadMembers(LayoutNode node, LayoutElement group)
    {
        // The group stands behind its members, yet they have to know its place in the list: it is given once they are read.
        const int ToCome = -2;
        var first = item.Elements.Count;
        foreach (var child in node.Children)
        {
            if (child.Tag != "on")
                ReadElement(child, ToCome);
        }

        // If the list was empty and two members were read, they have the indexes 0 and 1, and both
        // get group 2, where ReadElement adds the group right after this method returns. Members
        // of an inner group were settled by its own call, so they no longer carry the placeholder
        // and are passed over.
        for (var i = first; i < item.Elements.Count; i++)
        {
            if (item.Elements[i].Group == ToCome)
                item.Elements[i].Group = item.Elements.Count;
        }

        var flow = node.Tag switch { "row" => Flow.Row, "column" => Flow.Column, "grid" => Flow.Grid, _ => Flow.None };
        group.Settings.Add(new LayoutSetting(LayoutProperty.Flow, new LayoutValue((int)flow)));
    }

    private void ReadRepeated(LayoutNode original, LayoutAttribute repeat, int group)
    {
        var ends = repeat.Value.Split(new[] { ".." }, StringSplitOptions.None);
        var from = 1f;
        // A single number counts from 1: "5" gives 1 to 5, "0..4" gives 0 to 4, and "0" gives no
        // element and no problem. The limit is on the difference, so 0..200 still passes, with 201
        // copies.
        if (!LayoutText.TryNumber(ends[ends.Length - 1], out var to) || (ends.Length > 1 && !LayoutText.TryNumber(ends[0], out from))
            || to - from > 200)
        {
            Problem(original, repeat, "'repeat' takes a number such as 5, or two such as 0..4");
            return;
        }

        for (var n = (int)from; n <= (int)to; n++)
        {
            // The number is put in down to the last child, so a {n} inside a nested 'repeat' gets
            // the outer number.
            var copy = original.Replace("{n}", n.ToString(System.Globalization.CultureInfo.InvariantCulture));
            // A copy that kept the attribute would be repeated again without end.
            copy.Attributes.RemoveAll(attribute => attribute.Name == "repeat");
            ReadElement(copy, group);
        }
    }

    /// <summary>Another item that stands here, or one that is written in place.</summary>
    private void ReadNestedItem(LayoutNode node, LayoutElement element)
    {
        // Three cases: 'src' points to an item elsewhere, a node with neither content nor 'define'
        // only gets settings, and the rest becomes an item of its own. Handlers under <on> don't
        // count as content.
        var source = node.Find("src");
        var define = node.Find("define");
        var hasContent = node.Children.Exists(child => child.Tag != "on");
        if (source != null)
        {
            source.IsRead = true;
            element.Item = Address(source.Value);
            if (hasContent)
                Problem(node, "an element with 'src' has no content of its own");
            return;
        }

        if (!hasContent && define == null)
        {
            // An empty component, for code to fill.
            ReadSettings(node, element.Kind, LayoutUse.Item, element.Settings);
            element.Settings.RemoveAll(setting => LayoutSchema.IsForElements(setting.Property));
            return;
        }

        var inner = new LayoutItemReader(package, styles, items, problems);
        inner.item.Kind = element.Kind;
        inner.item.HasClass = define != null;
        // In the item "Shop" an element "buy" becomes "Shop.buy", and an unnamed one at index 3
        // "Shop.3". Without 'define' and 'id', an element put in before an unnamed one therefore
        // changes its name and its id.
        inner.item.Name = Optional(
            node, "define") ?? $"{item.Name}.{(element.Name.Length > 0 ? element.Name : item.Elements.Count.ToString())}";
        inner.item.Id = Optional(node, "id") ?? LayoutPackage.IdFor(inner.item.Name);
        inner.item.File = node.File;
        inner.item.Line = node.Line;
        inner.ReadContent(node);
        inner.ReadSettings(node, element.Kind, LayoutUse.Item, inner.item.Settings);

        // A size that is a plain number is the design size; one that follows something belongs to the place.
        var horizontal = default(LayoutAxis);
        var vertical = default(LayoutAxis);
        inner.ReadPlainSize(node, ref horizontal, ref vertical);
        inner.TakeFittingSize(node, "width", ref horizontal);
        inner.TakeFittingSize(node, "height", ref vertical);
        inner.item.Horizontal = horizontal;
        inner.item.Vertical = vertical;
        // Enters the list before the item around it, which is added once its content is read.
        items.Add(inner.item);
        element.Item = Address(inner.item.Name);
    }

    private void ReadCells(LayoutNode node, LayoutElement element)
    {
        // Cells go into element.Cells, not item.Elements, so they have no entry by name and
        // ReadReferences doesn't get them. That is why their unread attributes are reported here
        // at once.
        foreach (var child in node.Children)
        {
            if (child.Tag == "on")
                continue;

            if (child.Tag != "cell")
            {
                Problem(child, "a <list> holds only <cell>; its kind of cell is the attribute 'item'");
                continue;
            }

            var source = Optional(child, "item");
            var cell = new LayoutElement
            {
                Kind = LayoutKind.Button,
                Name = Optional(child, "name") ?? "",
                Item = source == null ? null : Address(source),
                Line = child.Line,
            };
            ReadSettings(child, LayoutKind.Button, LayoutUse.Element, cell.Settings);
            ReportUnread(child);
            element.Cells.Add(cell);
        }
    }

    private void ReadFrames(LayoutNode node)
    {
        item.Kind = node.Tag == "font" ? LayoutKind.Font : LayoutKind.Movie;
        item.Name = Required(node, "name");
        item.Id = Optional(node, "id") ?? LayoutPackage.IdFor(item.Name);
        item.File = node.File;
        item.Line = node.Line;
        if (item.Kind == LayoutKind.Font)
        {
            item.Characters = Required(node, "chars");
            var picture = Required(node, "src");
            // One picture per character: with "AB" and "digit_{char}{n}" the names are digit_A1
            // and digit_B2. Numbers begin at 1, the array at 0.
            item.Frames = new string[item.Characters.Length];
            for (var i = 0; i < item.Frames.Length; i++)
                item.Frames[i] = Address(picture.Replace("{char}", item.Characters.Substring(i, 1)).Replace("{n}", (i + 1).ToString()));
        }
        else
        {
            var picture = Required(node, "frames");
            // A fraction in 'count' is cut off. With "coin{n}" and 3 the frames are coin1, coin2
            // and coin3.
            item.Frames = new string[(int)Number(node, "count", 1)];
            for (var i = 0; i < item.Frames.Length; i++)
                item.Frames[i] = Address(picture.Replace("{n}", (i + 1).ToString()));
            item.FramesPerSecond = Number(node, "fps", 12);
        }

        ReportUnread(node);
        items.Add(item);
    }
}
