using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>The parts that a component gets from its item: controllers, transitions, and children with positions that depend on each other.</summary>
public partial class UIComponent
{
    private Controller[] controllers = [];
    private Transition[] transitions = [];

    /// <summary>The children in the order of the layout, even after they were moved or removed.</summary>
    private UIObject[] parts = [];

    private ItemPlan? plan;
    private UIObject? mask;

    /// <summary>The scroll pane, if its item declares one.</summary>
    public ScrollPane? Scroll { get; private set; }

    /// <summary>Whether nothing outside of the rectangle is drawn or hit.</summary>
    public bool Clip { get; set; }

    /// <summary>Only what lies within this child's shape is drawn and hit, or outside of it with <see cref="MaskInverted"/>.</summary>
    public UIObject? Mask
    {
        get => mask is { IsDisposed: false } ? mask : null;
        set => mask = value;
    }

    public bool MaskInverted { get; set; }

    /// <summary>Distance between the edges and the scrolled or arranged content.</summary>
    internal LayoutValue Padding { get; set; }

    internal bool IsBuilding { get; private set; }

    internal ReadOnlySpan<UIObject> Parts => parts;

    internal ReadOnlySpan<Controller> Controllers => controllers;

    internal ReadOnlySpan<Transition> Transitions => transitions;

    public Controller? GetController(string name)
    {
        foreach (var controller in controllers)
        {
            if (controller.Name == name)
                return controller;
        }

        return null;
    }

    public Controller? GetController(int index) => index >= 0 && index < controllers.Length ? controllers[index] : null;

    public Transition? GetTransition(string name)
    {
        foreach (var transition in transitions)
        {
            if (transition.Name == name)
                return transition;
        }

        return null;
    }

    public Transition? GetTransition(int index) => index >= 0 && index < transitions.Length ? transitions[index] : null;

    /// <summary>Does the layout of this component and everything in it now instead of at the end of the frame.</summary>
    public virtual void LayoutNow()
    {
        foreach (var child in AllChildren)
            (child as UIComponent)?.LayoutNow();
        Scroll?.Limit();
    }

    public override void StopOwnAnimations(bool complete = false)
    {
        base.StopOwnAnimations(complete);
        Scroll?.StopMotion(complete);
    }

    /// <summary>The generated half of the class sets its members here.</summary>
    protected virtual void OnBind()
    {
    }

    /// <summary>Called when everything is built and bound, before any game data is set.</summary>
    protected virtual void OnCreated()
    {
    }

    internal Controller ControllerAt(int index) => controllers[index];

    internal UIObject PartAt(int index) => parts[index];

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Opaque: Opaque = value.IsTrue; break;
            case LayoutProperty.Clip: Clip = value.IsTrue; break;
            case LayoutProperty.Padding: Padding = value; break;
            case LayoutProperty.Scroll: Scroll = value.X == 0 ? null : new ScrollPane(this, (ScrollAxis)(int)value.X); break;
            case LayoutProperty.ScrollSnap when Scroll != null: Scroll.SnapsToItems = value.IsTrue; break;
            case LayoutProperty.ScrollPaged when Scroll != null: Scroll.IsPaged = value.IsTrue; break;
            case LayoutProperty.Title: Text = value.Text ?? ""; break;
            case LayoutProperty.Icon: Icon = value.Text ?? ""; break;
            case LayoutProperty.Pages: SelectPages(value.Text ?? ""); break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    internal override LayoutValue Get(LayoutProperty property) => property switch
    {
        LayoutProperty.Title => new LayoutValue(Text),
        LayoutProperty.Icon => new LayoutValue(Icon),
        LayoutProperty.Pages => new LayoutValue(""),
        _ => base.Get(property),
    };

    internal void ChildMoved(UIObject child, in Rect from, in Rect to) => ChildBoxChanged(child, from, to);

    internal virtual void ChildResized(UIObject child, in Rect from, in Rect to) => ChildBoxChanged(child, from, to);

    internal virtual void ChildVisibilityChanged(UIObject child)
    {
        if (!IsBuilding)
            Scroll?.ContentChanged();
    }

    /// <summary>Called when a controller selects a page: a pane that is linked to it scrolls there.</summary>
    internal void PageSelected(Controller controller) => Scroll?.PageSelected(controller);

    private protected override void SizeChanged(float oldWidth, float oldHeight)
    {
        if (IsBuilding)
            return;

        var from = new Rect(0, 0, oldWidth - PaddingAcross, oldHeight - PaddingAlong);
        var to = new Rect(0, 0, Width - PaddingAcross, Height - PaddingAlong);
        foreach (var part in parts)
        {
            if (part.Parent == this && ContainerOf(part) == null)
                part.Follow(LayoutRule.Container, from, to);
        }

        Scroll?.ContentChanged();
    }

    internal float PaddingAcross => Padding.X + Padding.Z;

    internal float PaddingAlong => Padding.Y + Padding.W;

    /// <summary>The innermost group in whose box an element is placed.</summary>
    internal static Group? ContainerOf(UIObject part)
    {
        var group = part.Group;
        while (group is { IsBox: false })
            group = group.Group;
        return group;
    }

    private void ChildBoxChanged(UIObject child, in Rect from, in Rect to)
    {
        if (IsBuilding)
            return;

        Scroll?.ContentChanged();
        if (plan == null || child.PlaceIndex < 0 || !plan.IsFollowed(child.PlaceIndex))
            return;

        foreach (var part in parts)
        {
            if (part != child && part.Parent == this)
                part.Follow(child.PlaceIndex, from, to);
        }

        var across = plan.Item.Horizontal.Size;
        var along = plan.Item.Vertical.Size;
        var wider = across.IsSet && across.Of == child.PlaceIndex ? across.Share * (to.Width - from.Width) : 0;
        var higher = along.IsSet && along.Of == child.PlaceIndex ? along.Share * (to.Height - from.Height) : 0;
        if (wider != 0 || higher != 0)
            Resize(AskedSize.X + wider, AskedSize.Y + higher);
    }

    /// <summary>Selects pages of its own controllers as its parent's layout says: "quality:red; mark:new".</summary>
    private void SelectPages(ReadOnlySpan<char> text)
    {
        foreach (var part in text.Split(';'))
        {
            var choice = text[part].Trim();
            var colon = choice.IndexOf(':');
            if (colon <= 0)
                continue;

            foreach (var controller in controllers)
            {
                if (!choice[..colon].Trim().SequenceEqual(controller.Name))
                    continue;

                var page = controller.IndexOf(choice[(colon + 1)..].Trim());
                if (page < 0)
                    Log.WarnOnce($"pages {Url} {choice}", $"{this} has no page {choice}");
                else if (IsSetForNow)
                    controller.SelectedIndex = page;
                else
                    controller.SelectQuietly(page);
            }
        }
    }

    private void TransitionsOnRoot(bool now)
    {
        foreach (var transition in transitions)
            transition.OnRoot(now);
    }

    private void DisposeParts()
    {
        foreach (var transition in transitions)
            transition.Dispose();
        foreach (var controller in controllers)
            controller.Changed.Clear();
        Scroll?.Dispose();
    }
}
