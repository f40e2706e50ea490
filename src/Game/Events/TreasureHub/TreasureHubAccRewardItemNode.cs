using EducationUI;

namespace TreasureHubUI;

/// <summary>One reward, and the progress towards it since the one before. A tap claims all that are ready.</summary>
public partial class TreasureHubAccRewardItemNode
{
    public void reload(EducationNode educationNode, TreasureHubAccRewardData rewardData, int previousTargetCount)
    {
        Scope.Renew(educationNode);
        var (hub, target) = (educationNode.mainData, rewardData.targetAccCount);
        reward.reload(rewardData.reward);
        reward.canPopWindow = rewardData.status != TreasureHubAccRewardData.StatusCanClaim;
        targetCountLabel.Text = LocalizedUtils.Format("{0}次", target);
        status.SelectedIndex = rewardData.status;
        bar.Max = target - previousTargetCount;
        bar.Value = Math.Clamp(hub.treasureHubDataRoot.accumulatedRewardData.accumulatedOpenCount - previousTargetCount, 0, bar.Max);
        Scope.BindBadge(RedPointKey.getTreasureHubAccRewardItemKey(target), badge => redpoint.Visible = badge.isRedPoint);
        Scope.On(Clicked, () =>
        {
            if (hub.claimAccReward(rewardData) is { count: > 0 } given)
                PopupManager.Instance.ShowWindow(new RewardWindow(given));
        });
    }
}
