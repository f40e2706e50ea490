/*
 * Shows what a finished fight did to the boss and offers another try. The damage panel is computed
 * from the stage's snapshot of the boss at the start and the score of this fight, so later changes
 * to the clan's record don't alter it; the remaining tries come from the live clan data. A retry
 * goes through the door, which calls PlayAgain once the entry is counted.
 */
using TrialUI;

namespace Game.Social;

/// <summary>The result of a fight with the clan's boss: damage, remaining health, reward, and the button for another try.</summary>
/// <param name="callBack">Called when the player returns to the hall.</param>
public sealed class ClanTrialResultWindow(SimpleRewardListConfig reward, Action callBack)
    : RunResultWindow<ClanTrialResultMainNode, ClanTrialResultNode>(reward, callBack)
{
    private ClanBossDoor door = null!;

    protected override UIList RewardList => viewNode.rewardList;

    private ClanData clanData => educationData.clanData;

    protected override void OnInit()
    {
        base.OnInit();
        door = new ClanBossDoor(this, educationNode, PlayAgain);
        viewNode.retryBtn.Clicked.Add(onClickRetryBtn);
        // Success here means that there is a reward to list; the boss may still stand.
        viewNode.result.SelectedPage = RewardList.ItemCount > 0 ? "success" : "fail";
        reloadRankNode((ClanTrialStageObject)stageObj!);
        reloadRetryBtn();
    }

    private void reloadRankNode(ClanTrialStageObject run)
    {
        var (panel, state, boss, score) = (viewNode.rankNode, run.StateAtStart, run.Boss, run.currentScore);
        // The score is a fraction of full health, so it is scaled to multiples of basic health
        // first: HpRate 3, MaxHpRate 8 and score 0.25 leave 3 - 2 = 1. Rounding turns a tiny
        // floating-point remainder into 0, which the fallen stamp depends on.
        var left = Math.Max(0, Math.Round(state.HpRate - state.MaxHpRate * score, 6));
        panel.scoreLabel.Text = boss.Points(state.MaxHpRate * score);
        // Count is the share from before this fight: 0.1 with a score of 0.05 shows 15% and (+5%).
        // Convert.ToInt32 rounds halves to even, so 12.5 becomes 12.
        panel.rankLabel.Text = LocalizedUtils.Format("{0}%", Convert.ToInt32((state.Count + score) * 100));
        panel.rankDeltaLabel.Text = LocalizedUtils.Format("(+{0}%)", Convert.ToInt32(score * 100));
        (panel.healthBar.Max, panel.healthBar.Value) = (state.MaxHpRate, left);
        panel.healthLabel.Text = LocalizedUtils.Format("{0}/{1}", boss.Points(left), boss.Points(state.MaxHpRate));
        (panel.bossPicture.Url, panel.nameLabel.Text) = (boss.Picture, boss.Name);
        panel.fallenStamp.Visible = Mathd.isZero(left);
    }

    private void reloadRetryBtn()
    {
        viewNode.countLabel.Text = LocalizedUtils.Format("今日剩余{0}次机会", clanData.trial.remainCount);
        viewNode.isEnough.SelectedIndex = clanData.trial.canEnter ? 1 : 0;
    }

    private void onClickRetryBtn()
    {
        // Knock makes the window untouchable, so a second tap can't start another request
        // meanwhile.
        if (Touchable && !door.TellsObstacle())
            door.Knock();
    }
}
