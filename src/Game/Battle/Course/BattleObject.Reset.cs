namespace Game.Battle;

/// <summary>The hero gives up his way for a reward and begins anew.</summary>
public sealed partial class BattleObject
{
    /// <summary>Gets the stage at which he gives up.</summary>
    public event Action<int>? resetPrepareEvent;

    public event Action? resetOverEvent;

    /// <summary>The player sees what he gets for it.</summary>
    public event Action? resetRewardStartEvent;

    /// <summary>The hero is at the point where he gets his reward.</summary>
    public void enterResetOver() => GoOnFrom(BattleStatus.Reset, BattleStatus.ResetOver);

    private void startReset() => mainData.resetBeginEvent += doResetAction;

    private void stopReset() => mainData.resetBeginEvent -= doResetAction;

    private void doResetAction() => battleStatus = BattleStatus.ResetPrepare;

    private void runBattleResetPrepareAction()
    {
        revivePauseGame = false;
        heroIns.recover(1, false);
        mainNode.uiNode.eduTab = EduTab.None;
        mainNode.uiNode.stageInfoNode.HidePlace();
        WaitFor(1 / 6f);
        ClearFoes();
        resetPrepareEvent?.Invoke(mainData.resetStage);
    }

    private void runBattleResetOverAction()
    {
        doBattleResetAction();
        resetOverEvent?.Invoke();
    }

    private void doBattleResetAction()
    {
        var stage = mainData.getResetTargetStage(stageObj.currentStage);
        chapterData!.onResetStage(stage);
        changeStage(stage);
        mainData.onResetEnd();
        var window = new RewardWindow(mainData.lastResetReward, runBattleResetRewardOver)
        {
            title = LocalizedUtils.StringForKey("领悟成功"),
            needAdvancedAni = true,
            bgType = "reset",
        };
        window.onShownEvent += () => resetRewardStartEvent?.Invoke();
        PopupManager.Instance.ShowWindow(window);
    }

    private void runBattleResetRewardOver()
    {
        GoOnFrom(BattleStatus.ResetOver, BattleStatus.WavePrepareGuide);
        mainData.statDTLW(new TaskParameters { cnt2 = 1 });
    }
}
