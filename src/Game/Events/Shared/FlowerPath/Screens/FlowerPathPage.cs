namespace FlowerPathUI;

/// <summary>The way with its stops and gifts. A tap takes the player there; what he gets is given before it is shown.</summary>
public abstract class FlowerPathPage : EventPage<FlowerPathData>
{
    private FlowerFootNode Foot => GetChild<FlowerFootNode>("footNode")!;

    protected override void Show()
    {
        var tree = Event.lotteryData.treeData;
        for (var i = 0; i < tree.Stops.Count; i++)
            GetChild<FlowerStopNode>($"node{i + 1}")?.reload(educationNode, Event, tree.Stops[i]);
        for (var i = 0; i < tree.exitGiftNodes.Count; i++)
            GetChild<FlowerGiftNode>($"exitBox{i + 1}")?.reload(educationNode, Event, tree.exitGiftNodes[i]);
        Foot.reload(educationNode, Event);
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
