/*
 * Shows the place, damage share and reward that the clan data holds in curr. The claim itself runs
 * in the base window, which gets the rewards, list and button through Offer, while IsWaiting tells
 * whether the reward is still unclaimed and Acknowledge passes the confirmation on to the player's
 * data.
 */
using ClanUI;

namespace Game.Social;

/// <summary>The player's place and reward for the boss of an ended week.</summary>
public sealed class ClanTrialGetRewardWindow : PeriodRewardWindow<ClanTrialGetRewardMainNode, ClanTrialGetRewardNode>
{
    private readonly ClanData clanData;

    public ClanTrialGetRewardWindow(ClanData clanData) : base(RewardChannel.ClanTrial)
    {
        this.clanData = clanData;
        AddPackages("TrialUI");
    }

    protected override bool IsWaiting => clanData.curr.status == ClanTrialSelfDataStatus.NeedClaimReward;

    protected override void OnInit()
    {
        base.OnInit();
        var week = clanData.curr;
        viewNode.scoreLabel.Text = LocalizedUtils.Format("你的伤害排名：第{0}名", week.no);
        // The count is a fraction, so 0.3125 is shown as 31.25%.
        viewNode.rateLabel.Text = LocalizedUtils.Format("你的伤害占比：{0:f2}%", week.count * 100);
        viewNode.bossIcon.Url = clanData.BossOf(week.bossId)?.Picture ?? "";
        // Offers a copy, so that the week's record in the clan data stays apart from what the
        // window handles.
        Offer(week.rewards.deepCopy(), viewNode.list, viewNode.btn);
    }

    protected override void Acknowledge() => educationData.clanTrialGetRewardAck(clanData);
}
