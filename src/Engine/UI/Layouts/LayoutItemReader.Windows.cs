/*
 * Makes three items out of one window node: the written one, an adapter around it and a main item
 * around that. ReadWindow sets up a reader for each outer item through Outer, fills the inner item
 * with its own reader, then calls Finish from the inside out, because each outer item refers to
 * the one inside it by name. The readers share the lists of items and problems but each has its
 * own item.
 */
namespace Engine.UI.Layouts;

/// <summary>A window is three nested items. The author writes the innermost, and rarely anything of the two around it.</summary>
internal sealed partial class LayoutItemReader
{
    // Only for the outer items.
    private LayoutNode? outerContent;
    private string bodyName = "";
    /// <summary>
    /// Set by Finish before the content is read; ReadReferences compares with it to leave this
    /// element alone.
    /// </summary>
    private LayoutElement? bodyElement;

    /// <summary>The three nested items of a window, of which the author wrote the innermost.</summary>
    private void ReadWindow(LayoutNode node)
    {
        item.Kind = LayoutKind.Component;
        item.Name = Required(node, "name");
        item.Id = Optional(node, "id") ?? LayoutPackage.IdFor(item.Name);
        // "ShopNode" and "Shop" both have the stem "Shop", which gives "ShopMainNode" and
        // "ShopAdapterNode".
        var stem = item.Name.EndsWith("Node", StringComparison.Ordinal) ? item.Name.Substring(0, item.Name.Length - 4) : item.Name;
        var outerName = Optional(node, "main");
        var middleName = Optional(node, "adapter");
        var body = Optional(node, "body") ?? "mainNode";
        var outer = Outer(node, "main", stem + "MainNode", outerName, "adapterNode");
        var middle = Outer(node, "adapter", stem + "AdapterNode", middleName, body);

        // Outer has already kept these two children, and they have to go before Fill, which would
        // otherwise meet them among the window's own content.
        node.Children.RemoveAll(child => child.Tag is "main" or "adapter");
        Fill(node);
        middle.Finish(item, fills: false);
        outer.Finish(middle.item, fills: true);
    }

    private LayoutItemReader Outer(LayoutNode window, string tag, string name, string? idAndName, string bodyName)
    {
        var reader = new LayoutItemReader(package, styles, items, problems);
        var words = idAndName == null ? Array.Empty<string>() : LayoutText.Words(idAndName);
        reader.item.Name = words.Length > 1 ? words[0] : name;
        // One word is the id alone, with the default name; of two words the first is the name and
        // the last the id. Without any, the id is derived from the name.
        reader.item.Id = words.Length > 0 ? words[words.Length - 1] : LayoutPackage.IdFor(reader.item.Name);
        reader.item.File = window.File;
        reader.item.Line = window.Line;

        // The screen's own size. Nothing behind a window is to be tapped through it; that is the modal layer's business.
        reader.item.Horizontal.Size = new LayoutRule(LayoutRule.Nothing, 0, 1500);
        reader.item.Vertical.Size = new LayoutRule(LayoutRule.Nothing, 0, 2668);
        reader.item.Settings.Add(new LayoutSetting(LayoutProperty.Opaque, new LayoutValue(0)));
        reader.outerContent = window.Child(tag);
        reader.bodyName = bodyName;
        return reader;
    }

    private void Finish(LayoutItem inner, bool fills)
    {
        bodyElement = new LayoutElement { Kind = LayoutKind.Component, Name = bodyName, Item = Address(inner.Name), Line = inner.Line };
        var centre = new LayoutRule(LayoutRule.Container, 0.5f, 0);
        if (fills)
        {
            // Start at 0 and end at 1 of the container stretch the body over all of it; otherwise
            // only its middle is tied, to the container's centre.
            bodyElement.Horizontal.Start = bodyElement.Vertical.Start = new LayoutRule(LayoutRule.Container, 0, 0);
            bodyElement.Horizontal.End = bodyElement.Vertical.End = new LayoutRule(LayoutRule.Container, 1, 0);
        }
        else
        {
            bodyElement.Horizontal.Middle = bodyElement.Vertical.Middle = centre;
        }

        if (outerContent != null)
        {
            // Content written without a body gets one as its last child, so the inner item is
            // placed in any case.
            if (outerContent.Child("body") == null)
                outerContent.Children.Add(LayoutNode.Parse(outerContent.File, "<body/>", problems)!);
            ReadContent(outerContent);
            ReadSettings(outerContent, LayoutKind.Component, LayoutUse.Item, item.Settings);
            ReportUnread(outerContent);
        }
        else
        {
            item.Elements.Add(bodyElement);
        }

        items.Add(item);
    }
}
