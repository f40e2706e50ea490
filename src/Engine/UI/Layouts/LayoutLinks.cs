/*
 * Looks up items by address and checks the references of one item against them. The constructor
 * indexes what it is given, so the packages have to be read in full before; Check then goes
 * through elements, cells, settings and transitions and adds a problem for each reference that
 * leads nowhere. It changes none of the items.
 */
namespace Engine.UI.Layouts;

/// <summary>
/// All items of all packages. Knows whether what a layout says of another item is true: that it exists and has these pages and transitions.
/// </summary>
public sealed class LayoutLinks
{
    private const string Scheme = "ui://";

    /// <summary>
    /// Holds each item under two addresses, one from the names and one from the two ids. If two
    /// items share an address, the later one wins.
    /// </summary>
    private readonly Dictionary<string, LayoutItem> items = new();
    private readonly HashSet<string> packages = new();
    private readonly HashSet<string> pictures;

    /// <param name="pictures">Addresses by name of everything that is drawn already.</param>
    public LayoutLinks(IEnumerable<LayoutPackage> packages, HashSet<string> pictures)
    {
        this.pictures = pictures;
        foreach (var package in packages)
        {
            // Noted apart from the items, so that Missing can tell an unknown package from one
            // that lacks the item, even if the package is empty.
            this.packages.Add(package.Name);
            foreach (var item in package.Items)
            {
                items[$"{Scheme}{package.Name}/{item.Name}"] = item;
                items[Scheme + package.Id + item.Id] = item;
            }
        }
    }

    /// <summary>True for an item or a picture.</summary>
    public bool Has(string address) => items.ContainsKey(address) || pictures.Contains(address);

    public LayoutItem? Find(string address) => items.TryGetValue(address, out var item) ? item : null;

    public void Check(LayoutItem item, List<LayoutProblem> problems)
    {
        foreach (var element in item.Elements)
        {
            CheckElement(item, element, problems);
            foreach (var cell in element.Cells)
                CheckElement(item, cell, problems);
        }

        foreach (var setting in item.Settings)
            CheckItem(item, item.Line, setting.Property, setting.Value, problems);
        foreach (var transition in item.Transitions)
        {
            foreach (var step in transition.Steps)
                CheckStep(item, transition, step, problems);
        }
    }

    private void CheckElement(LayoutItem item, LayoutElement element, List<LayoutProblem> problems)
    {
        // Asks Find, not Has, since a picture can't stand in for an item. It returns at once, as
        // each choice of pages would otherwise be reported as well for want of the item.
        if (element.Item != null && Find(element.Item) == null)
        {
            Report(item, element.Line, Missing(element.Item), problems);
            return;
        }

        foreach (var setting in element.Settings)
        {
            CheckItem(item, element.Line, setting.Property, setting.Value, problems);
            // An unknown picture is a problem only if the element has no size to draw a frame
            // with.
            if (setting.Property == LayoutProperty.Source && !IsSized(item, element) && !IsKnown(setting.Value.Text!))
                Report(item, element.Line, $"{Missing(setting.Value.Text!)}; give it a size to go on until it is drawn", problems);
            if (setting.Property == LayoutProperty.Pages)
                CheckPages(item, element, element.Line, setting.Value.Text!, problems);
        }

        foreach (var binding in element.Bindings)
        {
            foreach (var value in binding.Values)
            {
                // A binding may have no value for a page; such gaps are skipped.
                if (binding.Property == LayoutProperty.Pages && value != null)
                    CheckPages(item, element, element.Line, value.Value.Text!, problems);
            }
        }
    }

    /// <summary>Cells of lists and what drops down from a combo box.</summary>
    private void CheckItem(LayoutItem item, int line, LayoutProperty property, LayoutValue value, List<LayoutProblem> problems)
    {
        // The pattern takes in both properties before the && applies, so either one is reported
        // only if its address is unknown.
        if (property is LayoutProperty.ItemUrl or LayoutProperty.Popup && !IsKnown(value.Text!))
            Report(item, line, Missing(value.Text!), problems);
    }

    /// <summary>
    /// An empty address means that nothing is chosen and passes.
    /// </summary>
    private bool IsKnown(string address) => address.Length == 0 || Has(address);

    /// <summary>Most pictures come after the screens. Until then they are drawn as labelled frames, which need a size.</summary>
    private static bool IsSized(LayoutItem item, LayoutElement element) =>
        element.Group != LayoutElement.NoGroup
            && item.Elements[element.Group].Find(LayoutProperty.Align) is { Value.X: (float)Align.Stretch }
        || element.Horizontal.HasSize && element.Vertical.HasSize;

    /// <summary>
    /// Only two kinds of step refer to something that can be missing here: setting pages on an
    /// element, and playing a transition.
    /// </summary>
    private void CheckStep(LayoutItem item, LayoutTransition transition, LayoutStep step, List<LayoutProblem> problems)
    {
        var target = step.Target == LayoutStep.Self ? null : item.Elements[step.Target];
        if (step.Kind == LayoutStepKind.Set && step.Property == LayoutProperty.Pages && target != null)
            CheckPages(item, target, transition.Line, step.To.Text!, problems);
        if (step.Kind != LayoutStepKind.Play)
            return;

        // A step without a target plays a transition of the item itself. The owner is null only
        // when there is a target, so the message can fall back on the name of that element.
        var owner = target == null ? item : target.Item == null ? null : Find(target.Item);
        if (owner == null || !owner.Transitions.Exists(other => other.Name == step.Name))
        {
            Report(item, transition.Line, $"'{transition.Name}' plays '{step.Name}', which '{owner?.Name ?? target!.Name}' does not have", problems);
        }
    }

    /// <summary>"quality:red; mark:new"</summary>
    private void CheckPages(LayoutItem item, LayoutElement element, int line, string text, List<LayoutProblem> problems)
    {
        // Stays null for an element without an item, and each choice is then reported as an
        // unknown controller.
        var nested = element.Item == null ? null : Find(element.Item);
        foreach (var choice in text.Split(';'))
        {
            // Every part between semicolons must have a colon, as the name is cut off at its
            // index. The example gives "quality" with "red" and, once trimmed, "mark" with "new".
            var colon = choice.IndexOf(':');
            var name = choice.Substring(0, colon).Trim();
            var page = choice.Substring(colon + 1).Trim();
            var controller = nested?.Controllers.Find(other => other.Name == name);
            if (controller == null)
                Report(item, line, $"'{nested?.Name ?? element.Name}' has no controller '{name}'", problems);
            else if (Array.IndexOf(controller.Pages, page) < 0)
                Report(item, line, $"'{name}' of '{nested!.Name}' has no page '{page}', only {string.Join(", ", controller.Pages)}", problems);
        }
    }

    private string Missing(string address)
    {
        var rest = address.Substring(Scheme.Length);
        var slash = rest.IndexOf('/');
        if (slash < 0)
            return $"no item has the address '{address}'";

        var package = rest.Substring(0, slash);
        return packages.Contains(package) ? $"'{package}' has no '{rest.Substring(slash + 1)}'" : $"there is no package '{package}'";
    }

    /// <summary>
    /// Only the line is known by now, so the column is given as 1.
    /// </summary>
    private static void Report(LayoutItem item, int line, string text, List<LayoutProblem> problems) =>
        problems.Add(new LayoutProblem(item.File, line, 1, text));
}
