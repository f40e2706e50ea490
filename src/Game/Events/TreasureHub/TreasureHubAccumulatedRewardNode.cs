/*
 * Shows the purchase count and a list of rewards that grows as they are reached. A change of the
 * count updates the label and rebuilds the list, while a change of a reward's state rebuilds only
 * the list. Scrolling happens only on reload, so later updates don't move the list by way of
 * locateRewardList.
 */
using EducationUI;

namespace TreasureHubUI;

/// <summary>The rewards for the number of luxury tracks bought: all that are reached, and the next two.</summary>
public partial class TreasureHubAccumulatedRewardNode
{
    private const int FirstRewardGroupCount = 4, ShownAhead = 2;

    private TreasureHubProgressPreviewNode? progressPreviewNode;
    private EducationNode educationNode = null!;
    private List<TreasureHubAccRewardData> rewardDatas = [];

    private TreasureHubAccumulatedRewardModuleData Track => educationNode.mainData.treasureHubDataRoot.accumulatedRewardData;

    public void reload(EducationNode educationNode)
    {
        this.educationNode = educationNode;
        Scope.Renew(educationNode);
        Scope.Listen(Track, it => it.accumulatedOpenCountUpdateEvent += onAccumulatedOpenCountUpdate);
        Scope.Listen(educationNode.mainData, it => it.treasureHubAccRewardStateUpdateEvent += reloadRewardList);
        // Must come before locateRewardList, which searches the rewardDatas that this call fills.
        onAccumulatedOpenCountUpdate();
        locateRewardList();
    }

    private void onAccumulatedOpenCountUpdate()
    {
        accumulatedCountLabel.Text = LocalizedUtils.Format("购买豪华奖励{0}次", Track.accumulatedOpenCount);
        reloadRewardList();
    }

    private void reloadRewardList()
    {
        // The preview node is taken out before the list is filled and added again at the end, so
        // that it follows the rewards; one instance is reused.
        progressPreviewNode?.RemoveFromParent();
        List<TreasureHubAccRewardData> all = [.. Track.accRewardDataGroup.Values.OrderBy(static one => one.targetAccCount)];
        var count = FirstRewardGroupCount;
        // Grows until the last two shown are unfinished. With six rewards and three reached, a
        // count of 4 finds the third reached and becomes 5; the fourth is unfinished, so five are
        // shown.
        while (count < all.Count && all[count - ShownAhead].status != TreasureHubAccRewardData.StatusUnfinished)
            count++;
        // Stored before the fill, because each cell reads the target of the reward before it from
        // this list; the first cell starts from 0.
        rewardDatas = [.. all.Take(count)];
        accumulatedRewardList.Fill(rewardDatas, (TreasureHubAccRewardItemNode cell, TreasureHubAccRewardData one, int place) =>
            cell.reload(educationNode, one, place == 0 ? 0 : rewardDatas[place - 1].targetAccCount));
        accumulatedRewardList.AddChild(progressPreviewNode ??= TreasureHubProgressPreviewNode.CreateInstance()!);
    }

    /// <summary>
    /// Scrolls to the first reward that can be claimed, or else to the next to be earned, with what stands before it.
    /// </summary>
    private void locateRewardList()
    {
        var place = rewardDatas.FindIndex(static one => one.status == TreasureHubAccRewardData.StatusCanClaim) - 1;
        // FindIndex gives -1 when nothing can be claimed, which makes the place -2. A claimable
        // reward at index 0 gives -1, which is valid and is raised to 0 below.
        if (place < -1)
            place = rewardDatas.FindIndex(static one => one.status == TreasureHubAccRewardData.StatusUnfinished) - 2;
        if (rewardDatas.Count > 0)
            accumulatedRewardList.ScrollToItem(Math.Max(place, 0), atStart: true);
    }
}
