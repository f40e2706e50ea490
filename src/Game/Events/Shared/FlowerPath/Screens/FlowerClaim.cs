using EducationUI;

namespace FlowerPathUI;

/// <summary>What a tap on a stop or gift does: it takes the player there at once, or asks first.</summary>
internal static class FlowerClaim
{
    /// <summary>How many rounds to a gift are offered at once: the first number that the player's tickets allow.</summary>
    private static readonly int[] Repeats = [10, 5];

    public static void Tap(EducationNode educationNode, FlowerPathData data, FlowerNodeData node)
    {
        var (lottery, distance) = (data.lotteryData, data.lotteryData.treeData.nodeDistance(node));
        if (node.config.isExitGift && Array.Find(Repeats, count => CostOf(count) <= data.hdPoint) is > 0 and var repeats)
            PopupManager.Instance.ShowWindow(new FlowerClaimWindow(data, node, repeats, CostOf(repeats)));
        else if (!lottery.ifPreferHideWindow(lottery.checkClaimMode(node)))
            PopupManager.Instance.ShowWindow(new FlowerClaimWindow(data, node));
        else if (!Claim(educationNode, data, node))
            educationNode.ResourceNotEnough(data.resourceType);

        int CostOf(int count) => distance + node.config.location * (count - 1);
    }

    /// <returns>Whether the player was given anything.</returns>
    public static bool Claim(EducationNode educationNode, FlowerPathData data, FlowerNodeData node, int repeats = 1)
    {
        if (educationNode.mainData.ClaimFlowerNode(data, node, repeats) is not { } prizes)
            return false;

        PopupManager.Instance.ShowWindow(new RewardWindow(prizes));
        return true;
    }
}
