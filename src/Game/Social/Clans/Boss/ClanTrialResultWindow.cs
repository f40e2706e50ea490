using CommonUI;
using TrialUI;

namespace Game.Social;

/// <summary>After a turn against the clan's boss: the damage, what he has left, the reward, and another try.</summary>
/// <param name="callBack">The player goes back to the hall.</param>
public sealed class ClanTrialResultWindow(SimpleRewardListConfig reward, Action callBack)
    : ClanBossDoorWindow<ClanTrialResultMainNode, ClanTrialResultNode>, ITrialResultWindow
{
    public SimpleRewardListConfig reward { get; } = reward.shadowCopy();

    public Action? callBack2 { get; set; }

    public bool passed { get; set; }

    public TrialStageObject? stageObj { get; set; }

    public override void CloseBtnEvent()
    {
        if (!Touchable)
            return;

        Touchable = false;
        foreach (var cell in viewNode.rewardList.Children.OfType<ItemNode>())
        {
            if (cell.rewardCfg is { rewardType: SimpleRewardType.Resource })
                educationNode.runResourceCollectAnimation(cell);
        }

        callBack();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.touchGraph.Clicked.Add(CloseBtnEvent);
        viewNode.quitBtn.Clicked.Add(CloseBtnEvent);
        viewNode.retryBtn.Clicked.Add(onClickRetryBtn);
        Clicked.Add(() => viewNode.trialPopAni.TimeScale = 3);
        reloadRankNode((ClanTrialStageObject)stageObj!);
        reloadReward();
        reloadRetryBtn();
    }

    protected override void DoShowAnimation()
    {
        Backdrop.Set(0);
        viewNode.Touchable = false;
        viewNode.trialPopAni.TimeScale = 1.3f;
        viewNode.trialPopAni.SetHook("showModal", () => Backdrop.FadeTo(BackgroundAlpha, 7 / 30f));
        viewNode.trialPopAni.Play(() => viewNode.Touchable = true);
        OnShown();
    }

    protected override void GoIn() => viewNode.clickAni.Play(enterNextTrial);

    private void reloadRankNode(ClanTrialStageObject run)
    {
        var (panel, state, boss, score) = (viewNode.rankNode, run.StateAtStart, run.Boss, run.currentScore);
        var left = Math.Max(0, Math.Round(state.HpRate - state.MaxHpRate * score, 6));
        panel.scoreLabel.Text = boss.Points(state.MaxHpRate * score);
        panel.rankLabel.Text = LocalizedUtils.Format("{0}%", Convert.ToInt32((state.Count + score) * 100));
        panel.rankDeltaLabel.Text = LocalizedUtils.Format("(+{0}%)", Convert.ToInt32(score * 100));
        (panel.healthBar.Max, panel.healthBar.Value) = (state.MaxHpRate, left);
        panel.healthLabel.Text = LocalizedUtils.Format("{0}/{1}", boss.Points(left), boss.Points(state.MaxHpRate));
        (panel.bossPicture.Url, panel.nameLabel.Text) = (boss.Picture, boss.Name);
        panel.fallenStamp.Visible = Mathd.isZero(left);
    }

    private void reloadReward()
    {
        viewNode.rewardList.Fill(reward, static (ItemNode cell, SimpleRewardConfig one) =>
        {
            cell.reload(one);
            cell.hideName.SelectedIndex = 1;
        });
        viewNode.result.SelectedPage = reward.count > 0 ? "success" : "fail";
    }

    private void reloadRetryBtn()
    {
        viewNode.countLabel.Text = LocalizedUtils.Format("今日剩余{0}次机会", clanData.trial.remainCount);
        viewNode.isEnough.SelectedIndex = clanData.trial.canEnter ? 1 : 0;
    }

    private void onClickRetryBtn()
    {
        if (!Touchable)
            return;

        if (clanData.trial.canEnter)
            Knock();
        else
            Toast.Show("今天试炼次数已用完");
    }

    private void enterNextTrial()
    {
        ClosePopupWindow(CheckPopup);
        callBack2?.Invoke();
    }
}
