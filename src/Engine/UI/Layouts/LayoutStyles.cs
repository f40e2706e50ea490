/*
 * Keeps two tables by name, colours as text and styles as parsed nodes, and resolves what layouts
 * write against them. Read builds the shared set from a file on top of three built-in colours, and
 * With derives a package's set by copying the tables and adding to the copy, so the shared set
 * stays as it was. Both go through Add, which reports bad entries to the problem list and carries
 * on with the rest.
 */
namespace Engine.UI.Layouts;

/// <summary>The named colours and styles that layouts refer to: those that all packages share, and a package's own.</summary>
public sealed class LayoutStyles
{
    /// <summary>
    /// Values stay text and are parsed by TryColor at each use.
    /// </summary>
    private readonly Dictionary<string, string> colors = new();
    private readonly Dictionary<string, LayoutNode> styles = new();

    public LayoutStyles()
    {
        colors["clear"] = "#00000000";
        colors["white"] = "#FFFFFF";
        colors["black"] = "#000000";
    }

    /// <summary>
    /// Copies the tables but not the nodes, which both sets then share.
    /// </summary>
    private LayoutStyles(LayoutStyles others)
    {
        colors = new Dictionary<string, string>(others.colors);
        styles = new Dictionary<string, LayoutNode>(others.styles);
    }

    /// <summary>
    /// Lists styles only; colour names are not among them.
    /// </summary>
    public IEnumerable<string> Names => styles.Keys;

    /// <summary>Reads <c>content/ui/styles.xml</c>.</summary>
    public static LayoutStyles Read(string file, string text, List<LayoutProblem> problems)
    {
        var result = new LayoutStyles();
        var root = LayoutNode.Parse(file, text, problems);
        // If nothing could be parsed, the result still has the built-in colours.
        if (root != null)
            result.Add(root, problems);
        return result;
    }

    /// <summary>These styles and those that a package adds for itself.</summary>
    internal LayoutStyles With(LayoutNode root, List<LayoutProblem> problems)
    {
        if (root.Children.Count == 0)
            return this;

        var result = new LayoutStyles(this);
        result.Add(root, problems);
        return result;
    }

    /// <summary>Reads "#RRGGBB", "#RRGGBBAA" or a name, each with a share of opacity behind it if wanted ("ink 80%").</summary>
    public bool TryColor(string text, out LayoutValue color)
    {
        color = default;
        text = text.Trim();
        var opacity = 1f;
        var space = text.LastIndexOf(' ');
        // For "ink 80%" the space is at 3 and the length is 7, so the two characters from 4 on,
        // "80", are the number and "ink" is left. Without a percent sign a space stays part of the
        // name.
        if (space > 0 && text.EndsWith("%", StringComparison.Ordinal))
        {
            if (!LayoutText.TryNumber(text.Substring(space + 1, text.Length - space - 2), out var percent))
                return false;

            opacity = percent / 100;
            text = text.Substring(0, space).Trim();
        }

        if (colors.TryGetValue(text, out var named))
            text = named;
        if (!LayoutText.TryColor(text, out color))
            return false;

        // The share multiplies the colour's own opacity: half of #00000080 is about 0.25.
        color = new LayoutValue(color.X, color.Y, color.Z, color.W * opacity);
        return true;
    }

    internal LayoutNode? Find(string name) => styles.TryGetValue(name, out var style) ? style : null;

    /// <summary>
    /// Takes the nodes in order, so a colour can refer only to names already present, and a later
    /// entry replaces an earlier one of the same name.
    /// </summary>
    private void Add(LayoutNode root, List<LayoutProblem> problems)
    {
        foreach (var node in root.Children)
        {
            var name = node.Find("name");
            var value = node.Find("value");
            if (name == null || node.Tag is not ("color" or "style") || (node.Tag == "color" && value == null))
            {
                problems.Add(new LayoutProblem(
                    node.File, node.Line, node.Column, "expected <color name=\"\" value=\"\" /> or <style name=\"\" ... />"));
                continue;
            }

            if (node.Tag == "style")
                styles[name.Value] = node;
            else if (TryColor(value!.Value, out _))
                colors[name.Value] = value.Value.StartsWith("#", StringComparison.Ordinal) ? value.Value : colors[value.Value];
            else
                problems.Add(
                    new LayoutProblem(node.File, value.Line, value.Column, $"'{value.Value}' is no colour; write #RRGGBB or #RRGGBBAA"));
        }
    }
}
