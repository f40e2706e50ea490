namespace TourUI;

/// <summary>The hero on the cells of the tour.</summary>
public partial class TourAZhaiNode : BoardWalker
{
    private const float moveTime = 0.3f;

    private List<TourRewardNode> rewardNodes = [];

    /// <summary>The cell on which he stands or is about to land.</summary>
    public TourRewardNode currentNode => rewardNodes[index];

    protected override float FigureScale => 1.4f;

    public void reload(List<TourRewardNode> rewardNodes, int index)
    {
        if (IsHopping)
            return;

        this.rewardNodes = rewardNodes;
        StandOn(rewardNodes, index);
    }

    public void moveToIndex(int step, Action callback) => Walk(step, moveTime, callback);

    /// <summary>The larger component of the way decides, since the ring is not square.</summary>
    protected override string Facing()
    {
        var way = currentNode.nextNode.Position - currentNode.Position;
        return Math.Abs(way.X) > Math.Abs(way.Y) ? way.X < 0 ? "left" : "right" : way.Y < 0 ? "up" : "bottom";
    }
}
