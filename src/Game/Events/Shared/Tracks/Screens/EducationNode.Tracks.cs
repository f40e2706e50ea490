namespace EducationUI;

/// <summary>Takes one reward off a ladder and shows it.</summary>
public partial class EducationNode
{
    private const float PurchaseRewardDelay = 0.5f;

    /// <param name="from">The element from which a single resource flies to its counter.</param>
    public void ClaimOnTrack(ITrackOwner owner, ITrackRow row, RewardTrack track, UIObject from)
    {
        if (!owner.CanClaim(row, track))
            return;

        instantiateReward(row.RewardOn(track), reward =>
        {
            if (!mainData.ClaimOnTrack(owner, row, track))
                return;

            mainData.claimReward(reward, new RewardChannel(owner.rewardChannel.channel!, iapOrderId: owner.OrderOf(track)));
            ShowWonReward(reward, from);
        });
    }

    /// <summary>Shows the rewards for buying a track, once its purchase window has closed.</summary>
    public void ShowPurchaseReward(SimpleRewardListConfig reward) =>
        Scope.After(PurchaseRewardDelay, () => onClaimReward(reward, forceWindow: true));

    /// <summary>
    /// A single resource flies to its counter, one that comes by mail is announced, and anything else gets a window.
    /// </summary>
    public void ShowWonReward(SimpleRewardListConfig reward, UIObject from) => ShowWonReward(reward, MiddleOf(from));

    /// <param name="from">In coordinates of the whole screen.</param>
    public void ShowWonReward(SimpleRewardListConfig reward, Vector2 from)
    {
        switch (reward.rewardList)
        {
            case []:
                break;
            case [{ rewardType: SimpleRewardType.Resource } one]:
                Toast.Show("获得{0}x{1}", Resource.getResourceName(one.rewardId), ObjectConvert.toMPString(one.count));
                runResourceCollectAnimation(from, one.rewardId, one.count);
                mainData.Redeem(reward);
                break;
            case [{ rewardType: SimpleRewardType.GetResource } one]:
                Toast.Show("你成功获得了{0},在邮箱领取后立即生效", LocalizedUtils.StringForKey(one.objectConfig?.Title));
                mainData.Redeem(reward);
                break;
            default:
                var type = reward.count == 1 ? RewardWindowType.Detail : RewardWindowType.Normal;
                PopupManager.Instance.ShowWindow(new RewardWindow(reward) { type = type });
                break;
        }
    }
}
