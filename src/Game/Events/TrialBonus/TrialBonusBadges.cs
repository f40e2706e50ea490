/*
 * Gives every reward of every ticket group its own badge below a common parent. All of them listen
 * to the one event of the data root, which also fires when the bonus opens or closes, so a dot
 * goes out then even if its reward stays claimable.
 */
namespace Game.Events;

/// <summary>Marks each waiting reward of the trial bonus while that is open.</summary>
public sealed class TrialBonusBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.trialBonusDataRoot is not { } bonus)
            return;

        foreach (var (tickets, group) in bonus.rewardGroupDatas)
        {
            foreach (var (track, reward) in group.rewardDatas)
            {
                Badge(RedPointKey.getTrialBonusRewardItemKey(tickets, track), under: RedPointKey.TrialBonus)
                    .Dot(() => bonus.isOpen && reward.status == TrialBonusRewardData.StatusCanClaim)
                    .On(bonus, (it, rule) => it.anyRewardStateChangeEvent += rule.Check);
            }
        }

        Badge(RedPointKey.TrialBonus)
            .Locked(() => !bonus.isOpen)
            .On(bonus, (it, rule) => it.anyRewardStateChangeEvent += rule.Check);
    }
}
