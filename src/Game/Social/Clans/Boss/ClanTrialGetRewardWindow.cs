using ClanUI;
using CommonUI;

namespace Game.Social;

/// <summary>The player's place and reward for the boss of an ended week. He gets the reward however the window is closed.</summary>
public sealed class ClanTrialGetRewardWindow : PopupWindow<ClanTrialGetRewardMainNode, ClanTrialGetRewardNode>
{
    private readonly ClanData clanData;
    private SimpleRewardListConfig _rewards = [];

    public ClanTrialGetRewardWindow(ClanData clanData)
    {
        this.clanData = clanData;
        AddPackages("TrialUI");
    }

    public bool IsTaken { get; private set; }

    public override void CloseWindowDoEvent(Action action)
    {
        addRemovedFromStageEvent(action);
        getRewardEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        PopupWindowSFX = "Reward";
        var week = clanData.curr;
        viewNode.scoreLabel.Text = LocalizedUtils.Format("你的伤害排名：第{0}名", week.no);
        viewNode.rateLabel.Text = LocalizedUtils.Format("你的伤害占比：{0:f2}%", week.count * 100);
        viewNode.bossIcon.Url = clanData.BossOf(week.bossId)?.Picture ?? "";
        viewNode.btn.Clicked.Add(getRewardEvent);

        var earned = week.rewards.deepCopy();
        earned.merge();
        _rewards = [.. educationData.instantiateReward(earned).OrderBy(RankGetRewardWindow.getRewardIndex)];
        viewNode.list.FillWinnings(_rewards);
    }

    private void getRewardEvent()
    {
        if (!IsTaken && clanData.curr.status == ClanTrialSelfDataStatus.NeedClaimReward)
        {
            educationData.claimReward(_rewards, RewardChannel.ClanTrial);
            educationData.Redeem(_rewards);
            educationData.clanTrialGetRewardAck(clanData);
            foreach (var cell in viewNode.list.Children.OfType<ItemNode>())
                educationNode.runResourceCollectAnimation(cell);
        }

        IsTaken = true;
        CloseBtnEvent();
    }
}
