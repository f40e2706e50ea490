/*
 * Builds a component out of its layout item and the plan prepared for it. Build makes controllers
 * and children first, has them arranged, and only then connects them, because page values without
 * an entry of their own are read from the arranged parts. Controllers, parts and transitions are
 * stored in the item's order, since the layout refers to them by index. While IsBuilding is set,
 * size and child notifications return early, so Build itself catches up with the initial pages and
 * the scroll content afterwards.
 */
using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>Creates a component from its item.</summary>
public partial class UIComponent
{
    /// <summary>False while a check only tests whether items can be built: setting up the main screen would start the game.</summary>
    internal static bool SetsUp { get; set; } = true;

    internal void Build(ItemPlan itemPlan)
    {
        IsBuilding = true;
        plan = itemPlan;
        var item = plan.Item;
        MakeControllers(item);
        ItemBuilder.Apply(this, item.Settings);
        MakeParts(item);
        new Arranger(this, plan).Arrange();
        // Taken before any page is applied, so a size that the initial page brings does not count.
        DesignSize = Size;
        // Needs the arranged size. Without an authored setting, a 300x1080 panel on a 1920x1080
        // screen catches touches, while one of 1920x1080 lets them through between its children.
        if (item.Kind == LayoutKind.Component && item.Find(LayoutProperty.Opaque) == null)
            Opaque = Width < Engine.Window.Screen.Width || Height < Engine.Window.Screen.Height; // whole screens hold windows and layers
        Connect(item);
        IsBuilding = false;
        // Runs with IsBuilding cleared, so that parts placed relative to a part that a page moves
        // or resizes follow it.
        foreach (var controller in controllers)
            controller.Apply(glide: false);
        Scroll?.ContentChanged();
        // Must precede OnBind, which looks members up by name and would leave a transition null if
        // the array were still empty.
        MakeTransitions(item);
        Guard.Run(OnPartsReady, $"building {Url}");
        Guard.Run(OnBind, $"binding {Url}");
        if (SetsUp)
            Guard.Run(OnCreated, $"setting up {Url}");
    }

    /// <summary>Called for the toolkit's own kinds when their parts exist.</summary>
    private protected virtual void OnPartsReady()
    {
    }

    private void MakeControllers(LayoutItem item)
    {
        controllers = item.Controllers.Count == 0 ? [] : new Controller[item.Controllers.Count];
        for (var i = 0; i < controllers.Length; i++)
        {
            var source = item.Controllers[i];
            controllers[i] = new Controller(this, source.Name, source.Pages, source.Initial);
        }
    }

    private void MakeParts(LayoutItem item)
    {
        // Two arrays, because children gets reordered and edited later, while an index into parts
        // must keep meaning the same layout element.
        parts = new UIObject[item.Elements.Count];
        children = new UIObject[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            var element = item.Elements[i];
            var part = ItemBuilder.Create(element);
            parts[i] = part;
            part.Name = element.Name;
            part.Place = element;
            part.PlaceIndex = i;
            part.Parent = this;
            children[childCount++] = part;
            if (part is TextField text)
                text.UseAuthoredSize(plan!.IsWidthGiven(i), element.Vertical.HasSize);
            ItemBuilder.Apply(part, element.Settings);
            if (part is UIList list)
                list.AddCells(element.Cells);
        }

        // A second pass, because an element may name a group that stands after it: element 0 with
        // group 2 needs parts[2] to exist.
        for (var i = 0; i < parts.Length; i++)
        {
            if (item.Elements[i].Group is >= 0 and var group)
                ((Group)parts[group]).Add(parts[i]);
            if (parts[i] is TextField { AutoSize: AutoSize.Height } wide && item.Elements[i].Find(LayoutProperty.Align) == null)
                wide.Align = plan!.AlignAround(i);
            if (parts[i] is Group box)
                box.ReadPlace(item.Elements[i]);
        }

        foreach (var part in parts)
        {
            if (part.SortingOrder > 0)
                SortChild(part);
        }

        // The setting holds an index into parts, not a name, so it can be resolved only once they
        // are all made.
        if (item.Find(LayoutProperty.Mask) is { } maskSetting)
            Mask = parts[(int)maskSetting.Value.X];
        MaskInverted = item.Find(LayoutProperty.MaskInverted) is { Value.IsTrue: true };
    }

    private void Connect(LayoutItem item)
    {
        for (var i = 0; i < parts.Length; i++)
        {
            var element = item.Elements[i];
            if (element.Shown != null)
            {
                controllers[element.Shown.Controller].Add(parts[i], element.Shown);
                // A negative index means no second controller. If both are the same, the part is
                // added only once.
                if (element.Shown.SecondController is >= 0 and var second && second != element.Shown.Controller)
                    controllers[second].Add(parts[i], element.Shown);
            }

            foreach (var binding in element.Bindings)
                Bind(parts[i], element, binding);
            if (parts[i] is Button button)
                button.Link(this, element);
            // The pane belongs to the child, but the controller it is linked to is this
            // component's.
            if (element.Find(LayoutProperty.ScrollPages) is { } turned && parts[i] is UIComponent { Scroll: { } pane })
                pane.TurnsPagesOf(controllers[(int)turned.Value.X]);
        }

        if (item.Find(LayoutProperty.ScrollPages) is { } own)
            Scroll?.TurnsPagesOf(controllers[(int)own.Value.X]);
    }

    private void Bind(UIObject part, LayoutElement element, LayoutBinding binding)
    {
        // Get returns an empty text for Pages, so the child's current choices are collected
        // instead; otherwise a page without a value would leave the choice of the previous page
        // standing.
        var authored = binding.Property == LayoutProperty.Pages && part is UIComponent inner
            ? new LayoutValue(inner.PagesTurnedBy(binding))
            : part.Get(binding.Property);
        var values = new LayoutValue[binding.Values.Length];
        LayoutPlace?[]? places = null;
        for (var page = 0; page < values.Length; page++)
        {
            // A page's own place wins over its plain value. It is merged over the element's axes
            // and solved against the sizes at build time; the merged place is handed on with the
            // binding.
            if (binding.Places[page] is { } own)
            {
                var place = new LayoutPlace { Horizontal = element.Horizontal.With(own.Horizontal), Vertical = element.Vertical.With(own.Vertical) };
                (places ??= new LayoutPlace?[values.Length])[page] = place;
                values[page] = PlaceOn(part, binding.Property, place);
            }
            else
            {
                values[page] = binding.Values[page] is { } value ? ItemBuilder.Localized(binding.Property, value) : authored;
            }
        }

        part.PageValues.Add(new PageBinding(part, controllers[binding.Controller], binding.Property, values, binding) { Places = places });
    }

    /// <summary>The current pages of those controllers that the binding sets. Other controllers are left alone.</summary>
    private string PagesTurnedBy(LayoutBinding binding)
    {
        // Only the names count here: "quality:red; mark:new" yields "quality" and "mark". With
        // blue and old selected, the result is "quality:blue;mark:old", the form that SelectPages
        // reads.
        var turned = binding.Values.SelectMany(static value => (value?.Text ?? "").Split(';'))
            .Select(static choice => choice.Split(':')[0].Trim());
        return string.Join(
            ';', controllers.IntersectBy(turned, static each => each.Name).Select(static each => $"{each.Name}:{each.SelectedPage}"));
    }

    private LayoutValue PlaceOn(UIObject part, LayoutProperty property, LayoutPlace place)
    {
        var group = ContainerOf(part);
        var (left, width) = Along(place.Horizontal, part.Width, part.Left, true);
        var (top, height) = Along(place.Vertical, part.Height, part.Top, false);
        if (property == LayoutProperty.Size)
            return new LayoutValue(width, height);

        // With the pivot as anchor, a position means the pivot point: left 10, top 20, size 100x40
        // and pivot (0.5, 0.5) give (60, 40).
        var anchor = part.PivotIsAnchor ? part.Pivot * new Vector2(width, height) : Vector2.Zero;
        return new LayoutValue(left + anchor.X, top + anchor.Y);

        (float, float) Along(LayoutAxis axis, float size, float start, bool across) => UIObject.Solve(
            axis, size,
            of =>
            {
                // A negative index stands for the container: the nearest group that is a box, else
                // this component's area less its padding. A width of 200 with 10 on either side
                // leaves 180, starting at 0.
                var box = of >= 0 ? parts[of].Box : group?.Box ?? new Rect(0, 0, Width - PaddingAcross, Height - PaddingAlong);
                return across ? (box.X, box.Width) : (box.Y, box.Height);
            },
            start);
    }

    private void MakeTransitions(LayoutItem item)
    {
        transitions = item.Transitions.Count == 0 ? [] : new Transition[item.Transitions.Count];
        for (var i = 0; i < transitions.Length; i++)
            transitions[i] = new Transition(this, plan!.TransitionAt(i));
    }
}
