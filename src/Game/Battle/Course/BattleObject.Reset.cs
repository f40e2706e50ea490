namespace Game.Battle;

/// <summary>A reset: the hero gives up his progress for a reward and starts again.</summary>
public sealed partial class BattleObject
{
    /// <summary>Seconds to read what it has brought. Then the hero sets out by himself: the player may have left him for the night.</summary>
    private const double ReadingTime = 30;

    /// <summary>Raised with the stage at which the hero gives up.</summary>
    public event Action<int>? resetPrepareEvent;

    public event Action? resetOverEvent;

    /// <summary>Raised when the player sees his reward.</summary>
    public event Action? resetRewardStartEvent;

    /// <summary>Called when the hero's animation has reached the reward.</summary>
    public void enterResetOver() => GoOnFrom(BattleStatus.Reset, BattleStatus.ResetOver);

    private void startReset() => runScope.Listen(mainData, it => it.resetBeginEvent += doResetAction);

    private void doResetAction() => battleStatus = BattleStatus.ResetPrepare;

    private void runBattleResetPrepareAction()
    {
        revivePauseGame = false;
        heroIns.recover(1, false);
        mainNode.uiNode.eduTab = EduTab.None;
        EndStageTitle();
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
        targetStage = 0; // he gives up what he won while the player was away, too
        changeStage(stage);
        mainData.onResetEnd();
        var window = new RewardWindow(mainData.lastResetReward, runBattleResetRewardOver)
        {
            title = LocalizedUtils.StringForKey("领悟成功"),
            needAdvancedAni = true,
            bgType = "reset",
            autoCloseTime = ReadingTime,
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
