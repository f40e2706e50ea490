namespace FlowerPathUI;

/// <summary>
/// The path with its stops and gifts. A tap takes the player there; his prizes are given before they are shown.
/// </summary>
public abstract class FlowerPathPage : EventPage<FlowerPathData>
{
    protected override void Show()
    {
        var tree = Event.lotteryData.treeData;
        Scope.Defer(() => tree.IsWatched = false); // also where the window is hidden without being closed
        for (var i = 0; i < tree.Stops.Count; i++)
            GetChild<FlowerStopNode>($"node{i + 1}")?.reload(educationNode, Event, tree.Stops[i]);
        for (var i = 0; i < tree.exitGiftNodes.Count; i++)
            GetChild<FlowerGiftNode>($"exitBox{i + 1}")?.reload(educationNode, Event, tree.exitGiftNodes[i]);
        GetChild<TicketUI.MilestoneStripNode>("footNode")!.reload(
            educationNode, Event.lotteryData.Milestones, () => educationData.ClaimFlowerMilestones(Event));
        Scope.On(GetChild<TicketUI.RateButton>("infoBtn")!.Clicked, () => PopupManager.Instance.ShowWindow(new FlowerRateWindow(Event)));
    }

    protected override void OnSelected(bool isSelected)
    {
        var tree = Event.lotteryData.treeData;
        tree.IsWatched = isSelected;
        if (isSelected && window.prevTabPage != null)
            educationData.ReadFlowerPath(Event);
        else
            tree.CheckBadge();
    }
}
