using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>A set of pages of a component, one of them selected. The component's children can look different on each page.</summary>
public sealed class Controller
{
    private readonly string[] pages;
    private readonly List<PageBinding> bindings = [];
    private readonly List<(UIObject Child, LayoutCondition Condition)> shown = [];
    private readonly List<Button> buttons = [];
    private UIEvent? changed;
    private int selected;
    private int previous = -1;

    internal Controller(UIComponent owner, string name, string[] pages, int initial)
    {
        Owner = owner;
        Name = name;
        this.pages = pages;
        selected = initial;
    }

    public string Name { get; }

    public UIComponent Owner { get; }

    public int PageCount => pages.Length;

    public IReadOnlyList<string> Pages => pages;

    /// <summary>Whether its pages come in (<see cref="Entrance"/>) also when no tap has selected them.</summary>
    public bool ShowsSoftly { get; set; }

    /// <summary>
    /// The selected page. Setting it changes the children, then raises <see cref="Changed"/>, all before the setter returns. The
    /// number of a missing page is ignored.
    /// </summary>
    public int SelectedIndex
    {
        get => selected;
        set
        {
            if (value == selected || Owner.IsDisposed)
                return;

            if (value < 0 || value >= pages.Length)
            {
                Log.WarnOnce(
                    $"page {Owner.Url} {Name} {value}", $"the controller '{Name}' of {Owner} has no page {value}, only {pages.Length}");
                return;
            }

            previous = selected;
            selected = value;
            if (ShowsSoftly)
                Entrance.Of(() => Apply(glide: true));
            else
                Apply(glide: true);
            changed?.Raise();
        }
    }

    /// <summary>The name of the selected page. An unknown name selects the first page.</summary>
    public string SelectedPage
    {
        get => selected < pages.Length ? pages[selected] : "";
        set => SelectedIndex = Math.Max(0, IndexOf(value));
    }

    /// <summary>Raised only when another page is selected.</summary>
    public UIEvent Changed => changed ??= new UIEvent(this, nameof(Changed));

    public bool HasPage(string name) => IndexOf(name) >= 0;

    public override string ToString() => $"the controller '{Name}' of {Owner}";

    internal int IndexOf(ReadOnlySpan<char> name)
    {
        for (var i = 0; i < pages.Length; i++)
        {
            if (name.SequenceEqual(pages[i]))
                return i;
        }

        return -1;
    }

    internal void Add(PageBinding binding) => bindings.Add(binding);

    internal void Add(UIObject child, LayoutCondition condition) => shown.Add((child, condition));

    internal void Add(Button button) => buttons.Add(button);

    /// <summary>Selects the first page of an item, or of its place in another item, without an event.</summary>
    internal void SelectQuietly(int index)
    {
        if (index < 0 || index >= pages.Length)
            return;

        selected = index;
        if (!Owner.IsBuilding)
            Apply(glide: false);
    }

    internal void Apply(bool glide)
    {
        foreach (var (child, condition) in shown)
            child.ShownByPages = IsMet(condition);
        foreach (var binding in bindings)
            binding.Apply(glide);
        foreach (var button in buttons)
            button.PageSelected(selected);
        Owner.PageSelected(this);
    }

    internal bool IsMet(LayoutCondition condition)
    {
        var first = Array.IndexOf(condition.Pages, Owner.ControllerAt(condition.Controller).selected) >= 0;
        if (condition.SecondController < 0)
            return first;

        var second = Array.IndexOf(condition.SecondPages, Owner.ControllerAt(condition.SecondController).selected) >= 0;
        return condition.Both ? first && second : first || second;
    }
}
