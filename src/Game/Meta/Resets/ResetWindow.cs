/*
 * Confirms and runs a reset. OnInit fills the window and keeps it current: a new wave redraws
 * reward and stages, a changed charge count redraws the lock. resetAction checks that lock, blocks
 * further input, plays the animation and only then resets and closes.
 */
using ResetUI;

namespace Game.Meta;

/// <summary>Shows the price and the reward of a reset, and starts it.</summary>
public sealed class ResetWindow : BattleWindow<ResetMainNode, ResetNode>
{
    public ResetWindow() => AddPackages("TrainingUI");

    /// <summary>Not after the player has confirmed: the reset must run to its end.</summary>
    public override bool CanAppQuit => Touchable;

    private EnergyData Charges => educationData.energyDataRoot.resetEnergyData!;

    private int BestStage => educationData.chapterData!.maxStageOfCurRun;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.btn.Clicked.Add(resetAction);
        // Without the click effect, the time shows whenever the energy is below its limit.
        viewNode.energyNode.reload(educationNode, Charges, hadClickEffect: false);
        Scope.Listen(educationNode.battleObject, it => it.wavePrepareEvent += reloadView);
        Scope.Listen(Charges.basic, it => it.onChangeCountEvent += reloadLockStatus);
        reloadView();
        reloadLockStatus();
    }

    /// <summary>
    /// Index 1 means less than one charge. resetAction reads this index back instead of the count,
    /// so it must be set before the first click.
    /// </summary>
    private void reloadLockStatus() => viewNode.locked.SelectedIndex = Charges.basic.currentShowCount < 1 ? 1 : 0;

    private void reloadView()
    {
        var reward = educationData.NextResetReward;
        reward.ShowInRow(viewNode.rewardList);
        viewNode.resetTargetLabel.Text = educationData.NextResetGivesForce
            ? LocalizedUtils.StringForKey("本次关卡推进越远，领悟获得金币、内力越多")
            : LocalizedUtils.StringForKey("本次关卡推进越远，领悟获得金币越多");
        viewNode.stageLabel.Text = LocalizedUtils.Format("{0}关", educationNode.battleObject.stageObj.currentStage + 1);
        viewNode.aimStageLabel.Text = LocalizedUtils.Format("{0}关", educationData.getResetTargetStage(BestStage) + 1);
    }

    /// <summary>
    /// Each check returns before anything is changed, so a refused click can be repeated.
    /// </summary>
    private void resetAction()
    {
        if (!Touchable || educationNode.checkRewardChannelFobbiden(RewardChannel.Reset))
            return;

        GuideDataHandler.PostNotification(GuideNotification.ClickResetBtnNotification);
        if (viewNode.locked.SelectedIndex == 1)
        {
            Toast.Show("体力不足，请等体力恢复后再领悟");
            return;
        }

        // Stops a second click from resetting twice during the animation, and makes CanAppQuit
        // false.
        Touchable = false;
        var stages = educationNode.battleObject.stageObj;
        // Runs before the animation starts, while currentStage is still that of the old run.
        stages.ReadFloorsAhead(educationData.getResetTargetStage(BestStage), stages.currentStage);
        viewNode.startAni.Play(() =>
        {
            // Only shown as spent for now. It is really spent when the reset ends, together with the reward.
            educationData.costEnergy(Energy.Reset, 1, "", onlyShow: true);
            educationData.reset(BestStage);
            CloseBtnEvent();
        });
    }
}
