namespace Engine.UI.Layouts;

/// <summary>Reads the layout files of a package. It is strict: whatever it does not know is a problem with file and line.</summary>
public static class LayoutReader
{
    /// <summary>Reads all files of a package's folder, <c>package.xml</c> among them, as pairs of path and content.</summary>
    public static LayoutPackage ReadPackage(
        string name, IEnumerable<KeyValuePair<string, string>> files, LayoutStyles shared, List<LayoutProblem> problems)
    {
        var package = new LayoutPackage { Name = name, Id = LayoutPackage.IdFor(name) };
        var styles = shared;
        var roots = new List<LayoutNode>();
        foreach (var file in files)
        {
            var root = LayoutNode.Parse(file.Key, file.Value, problems);
            if (root == null)
                continue;

            if (root.Tag == "package")
            {
                package.Id = root.Find("id")?.Value ?? package.Id;
                styles = shared.With(root, problems);
            }
            else
            {
                roots.Add(root);
            }
        }

        foreach (var root in roots)
            ReadRoot(name, root, styles, package.Items, problems);

        CheckNames(package, problems);
        return package;
    }

    /// <summary>Reads one file of items. What a package adds to the styles comes from <see cref="ReadStyles"/>.</summary>
    public static List<LayoutItem> ReadItems(string package, string file, string text, LayoutStyles styles, List<LayoutProblem> problems)
    {
        var items = new List<LayoutItem>();
        var root = LayoutNode.Parse(file, text, problems);
        if (root != null)
            ReadRoot(package, root, styles, items, problems);
        return items;
    }

    /// <summary>The id that a <c>package.xml</c> gives its package, and the shared styles with those that it adds.</summary>
    public static LayoutStyles ReadStyles(
        string file, string text, LayoutStyles shared, List<LayoutProblem> problems, out string? packageId)
    {
        var root = LayoutNode.Parse(file, text, problems);
        packageId = root?.Find("id")?.Value;
        return root == null ? shared : shared.With(root, problems);
    }

    private static void ReadRoot(
        string package, LayoutNode root, LayoutStyles styles, List<LayoutItem> items, List<LayoutProblem> problems)
    {
        if (root.Tag != "items")
        {
            problems.Add(new LayoutProblem(root.File, root.Line, root.Column, $"expected <items>, not <{root.Tag}>"));
            return;
        }

        foreach (var node in root.Children)
            new LayoutItemReader(package, styles, items, problems).ReadItem(WithBasis(node, root, problems, 0));
    }

    /// <summary>An item that says like="Other" has what the other one of its file has, and its own beside or in place of it.</summary>
    private static LayoutNode WithBasis(LayoutNode node, LayoutNode root, List<LayoutProblem> problems, int depth)
    {
        var like = node.Find("like");
        if (like == null)
            return node;

        like.IsRead = true;
        var basis = root.Children.Find(other => other != node && other.Find("name")?.Value == like.Value);
        if (basis != null && depth < 8)
            return node.Over(WithBasis(basis, root, problems, depth + 1));

        problems.Add(new LayoutProblem(node.File, like.Line, like.Column, $"this file has no other item '{like.Value}'"));
        return node;
    }

    /// <summary>Every name and id once; the files of a package don't know each other.</summary>
    internal static void CheckNames(LayoutPackage package, List<LayoutProblem> problems)
    {
        var taken = new Dictionary<string, LayoutItem>();
        foreach (var item in package.Items)
        {
            if (taken.TryGetValue(item.Name, out var other) || taken.TryGetValue("id:" + item.Id, out other))
            {
                problems.Add(new LayoutProblem(
                    item.File, item.Line, 1, $"the name or id of '{item.Name}' is taken by '{other.Name}' in {other.File}({other.Line})"));
            }

            taken[item.Name] = item;
            taken["id:" + item.Id] = item;
        }
    }
}
