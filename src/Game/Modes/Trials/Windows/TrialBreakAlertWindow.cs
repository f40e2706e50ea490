/*
 * Fills a dialog from the running trial stage, whose preview supplies the listed rewards.
 * Cancelling only closes it, while confirming closes it and then runs the caller's callback.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>Asks whether to give up a run, and shows the rewards that the player would keep.</summary>
public sealed class TrialBreakAlertWindow(Action callBack) : BattleWindow<TrialBreakAlertMainNode, TrialBreakAlertNode>
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    public override BattleWindowPauseType pauseType => BattleWindowPauseType.Always;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.cancelBtn.Clicked.Add(CloseBtnEvent);
        viewNode.confirmBtn.Clicked.Add(Confirm);
        if (educationNode.battleObject?.stageObj is TrialStageObject stage)
        {
            viewNode.contentLabel.Text = LocalizedUtils.StringForKey(stage is PvpTrialStageObject or HDTrialStageObject
                ? "这将结束本次挑战，无法继续提升得分和排名，确定要退出吗？"
                : "这将结束试炼旅程，无法获得完整奖励，确定退出试炼吗？");
            reward = [.. stage.PreviewGivingUp().WithoutPvpScore];
        }

        viewNode.rewardList.FillRewards(reward);
        // The list stays empty if the current battle has no trial stage, and page 1 then shows as
        // it does for a preview without rewards.
        viewNode.noReward.SelectedIndex = reward.count == 0 ? 1 : 0;
    }

    private void Confirm()
    {
        // Taps are shut off before the window closes, so that a second one cannot run callBack
        // again.
        Touchable = false;
        CloseBtnEvent();
        callBack();
    }
}
