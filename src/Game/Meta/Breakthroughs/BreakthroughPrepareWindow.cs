using BreakthroughUI;

namespace Game.Meta;

/// <summary>Shows how many stages a breakthrough skips and what it gives, and starts it.</summary>
public sealed class BreakthroughPrepareWindow : BattleWindow<BreakthroughPrepareMainNode, BreakthroughPrepareNode>
{
    public BreakthroughPrepareWindow() => AddPackages("TrainingUI");

    public override bool CanAppQuit => Touchable;

    private int curStage => educationNode.battleObject.stageObj.currentStage;

    /// <summary>Also one stage below his best: a single stage is not worth a charge.</summary>
    private bool IsAtBest => curStage >= educationData.chapterData!.maxStage - 1;

    private UnlockSystemData UpgradeUnlock => educationData.unlockSystemDataRoot.breakthroughUpgradeUnlockData;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.btn.Clicked.Add(Start);
        viewNode.upgradeBtn.Clicked.Add(OpenUpgrade);
        viewNode.energyNode.reload(educationNode, educationData.breakthroughData.energyData, hadClickEffect: false);
        Scope.BindUnlock(UpgradeUnlock, viewNode.upgradeBtn.isLocked);
        Scope.BindBadge(RedPointKey.Breakthrough, viewNode.upgradeBtn.redPointStatus);
        Scope.Listen(educationNode.battleObject, it => it.wavePrepareEvent += reloadView);
        Scope.Listen(educationData.breakthroughData.energyUpgradeData, it => it.upgradeEvent += _ => reloadView());
        reloadView();
    }

    protected override void OnShown()
    {
        base.OnShown();
        GuideDataHandler.PostNotification(GuideNotification.BreakthroughWindowEnterStayPrepareNotification);
    }

    private void reloadView()
    {
        var aimStage = IsAtBest ? curStage : educationData.GetBreakthroughAim(curStage);
        viewNode.isAtBest.SelectedIndex = IsAtBest ? 1 : 0;
        viewNode.btn.Greyed = IsAtBest;
        viewNode.stageLabel.Text = LocalizedUtils.Format("{0}关", curStage + 1);
        viewNode.aimStageLabel.Text = LocalizedUtils.Format("{0}关", aimStage + 1);
        educationData.previewBreakthroughReward(curStage, aimStage).ShowInRow(viewNode.rewardList);
    }

    private void OpenUpgrade()
    {
        if (UpgradeUnlock.IsOpenOrTell())
            PopupManager.Instance.ShowWindow(new BreakthroughUpgradeWindow());
    }

    private void Start()
    {
        if (!Touchable || educationNode.checkRewardChannelFobbiden(RewardChannel.Breakthrough))
            return;

        if (!educationData.breakthroughData.energyData.basic.isCountEnough())
            showEnergyNotEnoughNotice();
        else if (IsAtBest)
            Toast.Show("已达到最大关卡");
        else
        {
            Touchable = false;
            viewNode.startAni.Play(() =>
            {
                PopupManager.Instance.ShowWindow(new BreakthroughWindow());
                HideImmediately();
                GuideDataHandler.PostNotification(GuideNotification.ClickBreakthroughBtnNotification);
            });
        }
    }

    private void showEnergyNotEnoughNotice() => Toast.ShowText(educationData.NextVipLevelWith(VIPSkill.MaxSTCount) is { } level
        ? LocalizedUtils.Format("速通次数不足,达到[color=#ff6600]豪杰等级{0}[/color]时可提升速通次数上限", level.id)
        : LocalizedUtils.StringForKey("速通次数不足"));
}
