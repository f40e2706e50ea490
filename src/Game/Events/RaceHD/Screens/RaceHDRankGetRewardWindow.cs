using RaceHDUI;

namespace Game.Events;

/// <summary>The player's place in the race that has ended, and its reward, which is given when the window opens.</summary>
public sealed class RaceHDRankGetRewardWindow(RaceHDData raceHDData) : PopupWindow<RaceHDRankGetRewardMainNode, RaceHDRankGetRewardNode>
{
    public RaceHDData raceHDData { get; } = raceHDData;

    protected override void OnInit()
    {
        base.OnInit();
        PopupWindowSFX = "Reward";
        var ended = educationData.getRaceHDRank(raceHDData.prev.rankId)?.List;
        viewNode.bgLabel.Text = LocalizedUtils.Format("{0}奖励", LocalizedUtils.StringForKey(raceHDData.name));
        viewNode.rankLabel.Text = LocalizedUtils.Format("第{0}名", ended?.No ?? raceHDData.prev.no);
        viewNode.scoreLabel.Text = LocalizedUtils.Format("{0}关", ended?.Score ?? raceHDData.prev.score);
        viewNode.boardBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new RaceHDResultWindow(raceHDData)));
        viewNode.btn.Clicked.Add(CloseBtnEvent);

        var rewards = educationData.raceHDRankClaim(raceHDData) ?? [];
        viewNode.btn.Text = LocalizedUtils.StringForKey(rewards.count > 0 ? "收下奖励" : "确定");
        viewNode.rewardPage.SelectedIndex = rewards.count > 0 ? 1 : 0;
        viewNode.list.FillWinnings(rewards);
    }
}
