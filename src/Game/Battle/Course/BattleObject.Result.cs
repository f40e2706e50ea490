namespace Game.Battle;

/// <summary>
/// The end of a battle. A defeat in the main journey costs a few stages and the fight goes on. Everything else ends here, trials
/// with their rewards.
/// </summary>
public sealed partial class BattleObject
{
    private const int TrainingGuide = 8;

    /// <summary>A defeat never throws the player back below this stage.</summary>
    private const int SafeStage = 30;

    private const int StagesLost = 5;

    private static readonly string[] AfterDefeat =
    [
        "Guide4CheckNotification", "Guide7CheckNotification", "Guide19CheckNotification", "Guide12CheckNotification",
        "Guide24CheckNotification", "Guide14CheckNotification", "Guide23CheckNotification",
    ];

    /// <summary>Raised before the result is shown.</summary>
    public event Action? battleStopAnimeEvent;

    public event Action? battleStopEvent;

    private bool passed => _resultType == BattleResultType.Succ;

    /// <summary>Called when the player has seen the result.</summary>
    public void doBattleResultAction()
    {
        if (battleStatus != BattleStatus.StopAnime)
            return;

        if (isNormalBattle && _resultType == BattleResultType.Fail)
            FallBack();
        else
            stopBattle();
    }

    private void runBattleStopAnimeAction()
    {
        battleStopAnimeEvent?.Invoke();
        if (isTrialBattle)
            LeaveForgottenResult();
        switch (chapterMode)
        {
            case ChapterMode.Normal:
                ShowMainResult();
                break;
            case >= ChapterMode.Trial18 and <= ChapterMode.Trial21:
                ShowChipTrialResult();
                break;
            case ChapterMode.Trial100 or ChapterMode.Trial101:
                ShowHDTrialResult();
                break;
            case ChapterMode.Trial25:
                ShowClanTrialResult();
                break;
            case ChapterMode.Trial200:
                ShowTDSResult();
                break;
            case ChapterMode.Trial201:
                ShowWeekHDResult();
                break;
            default:
                ShowTrialResult();
                break;
        }
    }

    private void runBattleStopAction()
    {
        battleStopEvent?.Invoke();
        Global.Instance.decreaseMultiTouchCount();
    }

    private void ShowMainResult()
    {
        if (mainNode.isNextTrial)
        {
            mainNode.battleUINode.stopBattleFailAni();
            doBattleResultAction();
            stopBattle(); // also when the hero had just lost: the trial has its own rules
            battleStatus = BattleStatus.TrialWait;
            return;
        }

        var message = LocalizedUtils.StringForKey("挑战失败");
        if (mainData.unlockSystemDataRoot.trainingUnlockData.isUnlock && !mainData.hasCompleteGuide(TrainingGuide))
            message += LocalizedUtils.StringForKey("\n多多修炼再来试试吧～");
        else if (currentStage > SafeStage)
            message += LocalizedUtils.StringForKey("\n回去好好历练再来吧");
        var tip = LocalizedUtils.Format("小提示：{0}", mainData.getBattleTip());
        mainNode.battleUINode.playBattleFailAni(message, tip, doBattleResultAction);
        GuideDataHandler.PostNotification("Guide8CheckNotification");
    }

    private void FallBack()
    {
        mainNode.powerSavingObject?.onHeroDead();
        PostAll(AfterDefeat);
        if (!mainNode.inBattleScene)
            AdviseOnReturn();
        var back = currentStage - StagesLost;
        changeStage(back > SafeStage ? back : Math.Min(currentStage, SafeStage));
        room?.roomNode?.reloadBg(); // the stage may be in the place before
        mainData.addMainFailFirstPay();
        mainData.onBattleFail();
        GoOnFrom(BattleStatus.StopAnime, BattleStatus.WavePrepareGuide);
    }

    /// <summary>The guides after a defeat start only while the player watches the road. If he was elsewhere, they try again when he is back.</summary>
    private void AdviseOnReturn() => mainNode.Scope.Fresh(nameof(AfterDefeat)).EveryFrame(_ =>
    {
        if (!mainNode.WatchesRoad || GuideDataHandler.Instance.IsGuiding)
            return;

        mainNode.Scope.Drop(nameof(AfterDefeat));
        PostAll(AfterDefeat);
    });
}
