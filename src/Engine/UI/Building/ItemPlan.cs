using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>A loaded item, with results that its instances would otherwise compute each time.</summary>
internal sealed class ItemPlan
{
    private readonly bool[] followed;
    private readonly TransitionPlan?[] transitions;

    public ItemPlan(LayoutItem item)
    {
        Item = item;
        followed = new bool[item.Elements.Count];
        transitions = new TransitionPlan?[item.Transitions.Count];
        Note(item.Horizontal);
        Note(item.Vertical);
        foreach (var element in item.Elements)
        {
            Note(element.Horizontal);
            Note(element.Vertical);
        }
    }

    public LayoutItem Item { get; }

    /// <summary>Whether the position of a sibling or of the item itself depends on this element.</summary>
    public bool IsFollowed(int element) => followed[element];

    public TransitionPlan TransitionAt(int index) => transitions[index] ??= new TransitionPlan(Item.Transitions[index]);

    /// <summary>Whether the width is set from outside, so that a text has to wrap in it.</summary>
    public bool IsWidthGiven(int index)
    {
        var element = Item.Elements[index];
        if (element.Horizontal.HasSize)
            return true;

        if (element.Group == LayoutElement.NoGroup)
            return false;

        var group = Item.Elements[element.Group];
        return FlowOf(group) switch
        {
            Flow.Row => element.Find(LayoutProperty.Grow) is { Value.X: > 0 } && IsWidthGiven(element.Group),
            Flow.Column =>
                (IsText(element) || group.Find(LayoutProperty.Align) is { Value.X: (float)Align.Stretch }) && IsWidthGiven(element.Group),
            _ => false,
        };
    }

    /// <summary>
    /// Alignment of the lines of a text that fills the width of its column: the same as that of the column's other members.
    /// </summary>
    public Align AlignAround(int index)
    {
        var group = Item.Elements[index].Group;
        if (group == LayoutElement.NoGroup || FlowOf(Item.Elements[group]) != Flow.Column || !Item.Elements[index].Horizontal.IsEmpty)
            return Align.Start;

        var align = (Align)(int)(Item.Elements[group].Find(LayoutProperty.Align)?.Value.X ?? 0);
        return align == Align.Stretch ? Align.Start : align;
    }

    public static Flow FlowOf(LayoutElement element) => (Flow)(int)(element.Find(LayoutProperty.Flow)?.Value.X ?? 0);

    private static bool IsText(LayoutElement element) =>
        element.Kind is LayoutKind.Text or LayoutKind.RichText && element.Horizontal.IsEmpty;

    private void Note(in LayoutAxis axis)
    {
        Note(axis.Start);
        Note(axis.Middle);
        Note(axis.End);
        Note(axis.Size);
    }

    private void Note(in LayoutRule rule)
    {
        if (rule.IsSet && rule.Of >= 0)
            followed[rule.Of] = true;
    }
}
