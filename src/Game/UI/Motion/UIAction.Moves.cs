namespace Game.UI;

/// <summary>Animations that many screens share: changing colours and numbers, popping up, jumping and shaking.</summary>
public static partial class UIAction
{
    private const string Bump = "Bump";

    /// <summary>Scrolls a list.</summary>
    public static Tween movePosYTo(UIList list, float endValue, float duration) =>
        OnRealTime(Tween.To(list, static list => list.Scroll!.PosY, static (list, value) => list.Scroll!.PosY = value, endValue, duration));

    /// <summary>Swells for a moment, because something has arrived in it.</summary>
    public static void runBumpAction(UIObject node)
    {
        if (getActionByTag(node, Bump) != null)
            return;

        if (!node.PivotIsAnchor)
            node.SetPivot(0.5f, 0.5f);
        var scale = node.Scale;
        var bump = createSequence(node)
            .Append(UITweenConvert.scaleTo(node, scale * 1.25f, 0.08f))
            .Append(UITweenConvert.scaleTo(node, scale, 0.16f));
        bump.Tag = Bump;
    }

    private static Tween OnRealTime(Tween tween)
    {
        tween.Clock = Clock.Real;
        return tween;
    }
}
