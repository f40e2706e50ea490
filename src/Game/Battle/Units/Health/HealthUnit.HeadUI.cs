namespace Game.Battle;

/// <summary>
/// The displays over the unit's head. Bars, rows and texts each reserve a height for their place in <see cref="HeadUIOrder"/>,
/// and are stacked in that order. Of the counters that share one place, only the most important one is shown.
/// </summary>
public partial class HealthUnit
{
    /// <summary>The height at which the stack begins, relative to the top of the head.</summary>
    private const float BaseHeight = -40;

    private SortedList<int, float> headHeights = null!;
    private SortedList<int, List<UIObject>> headObjs = null!;

    /// <summary>Raised when a display has moved up or down.</summary>
    public event Action? changeHeadUIEvent;

    /// <summary>Whether there is a counter, visible or hidden with the unit's other displays.</summary>
    public bool hasExtraHeadUI { get; private set; }

    /// <summary>How much higher than usual all displays stand, to keep clear of another unit's.</summary>
    protected float HeadUILift { get; set; }

    /// <summary>Reserves height. Only the first call for each place counts.</summary>
    /// <param name="order">One of <see cref="HeadUIOrder"/>.</param>
    public void addHeadUIHeight(int order, float height)
    {
        if (headHeights.ContainsKey(order))
            return;

        headHeights.Add(order, 0);
        var at = headHeights.IndexOfKey(order);
        headHeights.SetValueAtIndex(at, (at > 0 ? headHeights.GetValueAtIndex(at - 1) : 0) + height);
        RaiseAbove(at, height);
        changeHeadUIEvent?.Invoke();
    }

    /// <param name="height">The height that was reserved.</param>
    public void removeHeadUIHeight(int order, float height)
    {
        var at = headHeights.IndexOfKey(order);
        if (at < 0)
            return;

        RaiseAbove(at, -height);
        headHeights.RemoveAt(at);
        changeHeadUIEvent?.Invoke();
    }

    /// <summary>The height of a place over the unit's head; 0 if nothing is there.</summary>
    public float getHeadHeight(int order) => headHeights.TryGetValue(order, out var height) ? height + HeadUILift : 0;

    /// <param name="p">One of <see cref="HeadUIPriority"/>.</param>
    public void addHeadNode(UIObject n, int p)
    {
        if (!headObjs.TryGetValue(p, out var same))
            headObjs[p] = same = [];
        same.Add(n);
        reloadHeadUI();
    }

    public void removeHeadNode(UIObject n, int p)
    {
        n.Visible = false;
        headObjs.GetValueOrDefault(p)?.Remove(n);
        reloadHeadUI();
    }

    public void reloadHeadUI()
    {
        UIObject? top = null;
        foreach (var (priority, same) in headObjs)
        {
            foreach (var each in same)
                each.Visible = false;
            if (priority > HeadUIPriority.None && same is [.., var last])
                top = last;
        }

        hasExtraHeadUI = top != null;
        top?.Visible = !hideUI;
    }

    private void prepareHeadNode()
    {
        headHeights = [];
        headObjs = [];
    }

    private void startHeadNode()
    {
        headHeights.Clear();
        headObjs.Clear();
        HeadUILift = 0;
        startHiddenNodes();
        addHeadUIHeight(HeadUIOrder.None, BaseHeight);
    }

    private void stopHeadNode()
    {
        foreach (var same in headObjs.Values)
            same.Clear();
        reloadHeadUI();
        headHeights.Clear();
        stopHiddenNodes();
    }

    private void RaiseAbove(int at, float by)
    {
        for (var i = at + 1; i < headHeights.Count; i++)
            headHeights.SetValueAtIndex(i, headHeights.GetValueAtIndex(i) + by);
    }
}
