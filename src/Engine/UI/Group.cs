using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>
/// Several elements as one: moving, hiding or fading the group acts on all of them. Rows, columns and grids are groups that also
/// arrange their members, again whenever one of them changes its size or visibility.
/// </summary>
public sealed partial class Group : UIObject
{
    private readonly List<UIObject> members = [];
    private Flow flow;
    private Vector2 gap;
    private LayoutValue padding;
    private Align align;
    private Justify justify;
    private int columns;
    private bool skipHidden = true;

    // Sizes that were set from outside. The others follow the members.
    private bool widthIsGiven, heightIsGiven;
    private bool isArranging;
    private bool boundsAreOld;

    internal IReadOnlyList<UIObject> Members => members;

    /// <summary>True if its members are placed in its own box; false if it only bundles elements of the box around it.</summary>
    internal bool IsBox { get; private set; }

    private bool FollowsMembers => flow == Flow.None && !(widthIsGiven && heightIsGiven);

    internal void Add(UIObject member)
    {
        member.Group = this;
        members.Add(member);
        boundsAreOld = true;
    }

    internal void Forget(UIObject member)
    {
        member.Group = null;
        members.Remove(member);
        MemberChanged(member);
    }

    internal void ReadPlace(LayoutElement element)
    {
        widthIsGiven = element.Horizontal.HasSize;
        heightIsGiven = element.Vertical.HasSize;
        IsBox = flow != Flow.None || !element.Horizontal.IsEmpty || !element.Vertical.IsEmpty;
    }

    /// <summary>Called when a member has changed its size or visibility or, with null, has only moved.</summary>
    internal void MemberChanged(UIObject? member)
    {
        if (isArranging || Parent is null or { IsBuilding: true })
            return;

        if (flow == Flow.None)
        {
            if (boundsAreOld)
                return;

            boundsAreOld = true;
            Group?.MemberChanged(null);
        }
        else if (member != null)
        {
            Arrange();
        }
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Flow:
                flow = (Flow)(int)value.X;
                align = flow == Flow.Row ? Align.Middle : Align.Start;
                break;
            case LayoutProperty.Gap:
                gap = new Vector2(value.Y, value.X); // written as lines, columns
                break;
            case LayoutProperty.Padding: padding = value; break;
            case LayoutProperty.Align: align = (Align)(int)value.X; break;
            case LayoutProperty.Justify: justify = (Justify)(int)value.X; break;
            case LayoutProperty.Columns: columns = (int)value.X; break;
            case LayoutProperty.SkipHidden: skipHidden = value.IsTrue; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    /// <summary>A group can't be touched itself, only its members.</summary>
    internal override UIObject? HitTest(Vector2 point) => null;

    private protected override void BringUpToDate()
    {
        if (!boundsAreOld || !FollowsMembers || isArranging)
            return;

        boundsAreOld = false;
        var first = true;
        var bounds = default(Rect);
        foreach (var member in members)
        {
            if (member is Group { Members.Count: 0 })
                continue;

            var box = member.Box;
            bounds = first ? box : Rect.FromCorners(
                Vector2.Min(bounds.Position, box.Position),
                Vector2.Max(new Vector2(bounds.Right, bounds.FarY), new Vector2(box.Right, box.FarY)));
            first = false;
        }

        SetInitialPosition(bounds.X, bounds.Y);
        SetInitialSize(bounds.Width, bounds.Height);
    }

    private protected override void PositionChanged(Vector2 by)
    {
        var wasArranging = isArranging;
        isArranging = true;
        foreach (var member in members)
            member.MoveTo(member.Position + by);
        isArranging = wasArranging;
    }

    private protected override void SizeChanged(float oldWidth, float oldHeight)
    {
        if (isArranging)
            return;

        if (flow != Flow.None)
        {
            widthIsGiven |= Width != oldWidth;
            heightIsGiven |= Height != oldHeight;
            Arrange();
            return;
        }

        if (!IsBox)
            return;

        isArranging = true;
        foreach (var member in members)
            member.Follow(LayoutRule.Container, new Rect(Left, Top, oldWidth, oldHeight), Box);
        isArranging = false;
    }

    private protected override void VisibilityChanged()
    {
        base.VisibilityChanged();
        foreach (var member in members)
            Parent?.ChildVisibilityChanged(member);
    }
}
