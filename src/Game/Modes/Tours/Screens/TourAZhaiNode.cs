namespace TourUI;

/// <summary>The walker on the tour's stones.</summary>
public partial class TourAZhaiNode : BoardWalker
{
    private const float moveTime = 0.3f;

    private List<TourRewardNode> rewardNodes = [];

    /// <summary>The stone on which he stands or is about to land.</summary>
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

    /// <summary>The ring is not square, so the larger part of the way to the next stone decides.</summary>
    protected override string Facing()
    {
        var way = currentNode.nextNode.Position - currentNode.Position;
        return Math.Abs(way.X) > Math.Abs(way.Y) ? way.X < 0 ? "left" : "right" : way.Y < 0 ? "up" : "bottom";
    }
}
