/*
 * Keeps styles and ids by package name. Add must have run for a package before its lookups, which
 * otherwise fall back to the shared styles and an id made from the name.
 */
using Engine.UI.Layouts;

namespace Engine.Generators;

/// <summary>The contents of the `package.xml` files: ids, and colours and styles beside the shared ones.</summary>
internal sealed class LayoutPackages(LayoutStyles shared, List<LayoutProblem> problems)
{
    private readonly Dictionary<string, LayoutStyles> styles = [];
    private readonly Dictionary<string, string> ids = [];

    public LayoutStyles Shared => shared;

    public List<LayoutProblem> Problems => problems;

    public LayoutStyles StylesOf(string package) => styles.TryGetValue(package, out var own) ? own : shared;

    public string IdOf(string package) => ids.TryGetValue(package, out var id) ? id : LayoutPackage.IdFor(package);

    public void Add(string package, string file, string text)
    {
        // A second file for the same package replaces its styles, but an earlier id stays unless
        // the new file has one.
        styles[package] = LayoutReader.ReadStyles(file, text, shared, problems, out var id);
        if (id != null)
            ids[package] = id;
    }
}
