/*
 * Carries a battle from its opening through each stage up to the reward, with methods that the
 * constructor's table binds to the statuses. A step moves on in one of three ways: it sets the
 * next status itself, hands a window or animation a callback built on GoOnFrom, or starts the
 * clock with WaitFor and lets the status's frame action go on. Callbacks compare the status first,
 * because a death or reset may have come while they were pending. Winning a stage sets
 * _stageChanged, which the next WaveStart reads to choose its animation and then clears.
 */
namespace Game.Battle;

/// <summary>The opening, and the cycle of every stage: preparation, fight, victory, change to the next one.</summary>
public sealed partial class BattleObject
{
    private const string HadEnterGame = "hadEnterGame";
    /// <summary>
    /// The text is also the key given to StringForKey, so changing its wording changes the key that
    /// is looked up.
    /// </summary>
    public const string Introduction =
        "墨川只有一条路，路上坐着九十九位高手。\n每一位都收过路钱，每一位都要教你一招。\n" +
        "你没有师父，没有家世，只有一条红腰带。\n前面是竹影山道，先迈左脚。";

    private const int StagesPerReport = 10;

    // Notifications for the tutorial before and after the start of a stage, in this order.
    private static readonly string[] BeforeStage = ["BattleWavePrepareNotification", "Guide25CheckNotification"];

    private static readonly string[] BeforeFight =
    [
        "Guide1201CheckNotification", "Guide2CheckNotification", "Guide6CheckNotification", "Guide10CheckNotification",
        "Guide17CheckNotification", "Guide16CheckNotification", "Guide18CheckNotification",
    ];

    public event Action? battlePrepareEvent;

    /// <summary>
    /// Not raised when the hero is inactive at the start, since runBattleStartAction then returns
    /// early.
    /// </summary>
    public event Action? battleStartEvent;

    public event Action? wavePrepareEvent;

    /// <summary>
    /// Raised after the banner or start animation has been set going, not when it has ended.
    /// </summary>
    public event Action? waveStartEvent;

    /// <summary>Raised when the fight begins.</summary>
    public event Action? waveStayEvent;

    public event Action? waveOverAnimeEvent;

    /// <summary>Raised when the stage is won.</summary>
    public event Action? waveOverEvent;

    /// <summary>
    /// Called when a run with techs begins. Until <see cref="trialStopEvent"/>, the player's books have no effect.
    /// </summary>
    public Action? trialStartEvent { get; set; }

    public Action? trialStopEvent { get; set; }

    /// <summary>Raised when the next stage is known.</summary>
    public event Action? bgWaveOverEvent;

    /// <summary>Raised when the hero moves on to another place.</summary>
    public event Action? bgStageChangeEvent;

    /// <summary>Raised when skills that count their triggers should start again from 0.</summary>
    public event Action? heroResetTriggerNumEvent;

    public event Action? heroJumpEvent;

    private void runBattleAnimeAction()
    {
        // The introduction leads to the guide about strikes, so it is repeated for a player who left before that guide had ended.
        var isIntroduced = UserDefaults.BoolFromUserDefaults(HadEnterGame) && !GuideDataHandler.Instance.IsWaiting(GuideId.Strikes);
        // A best stage above 1 skips the introduction even if the flag is unset or the guide is
        // still waiting. Without chapterData the pattern is false, and the first condition decides
        // alone.
        if (isIntroduced || mainData.chapterData is { maxStage: > 1 })
        {
            battleStatus = BattleStatus.Prepare;
            return;
        }

        UserDefaults.SetBoolToUserDefaults(true, HadEnterGame);
        // The status stays Anime until the window calls back.
        PopupManager.Instance.ShowWindow(new GameIntroduceWindow(
            () => GoOnFrom(BattleStatus.Anime, BattleStatus.Prepare), LocalizedUtils.StringForKey(Introduction)));
    }

    private void runBattlePrepareAction()
    {
        Global.Instance.increaseMultiTouchCount();
        stageObj.changeStage(FindStartStage());
        saveStage(false);
        mainNode.battleUINode.modePage.SelectedPage = "hide";
        battlePrepareEvent?.Invoke();
        hero.prepareGame();
        ShowHUD(false);
        // The HUD stays hidden and untouchable until this animation calls setBattleStart and the
        // Start status shows it again.
        stageObj.runBattleStartAni(setBattleStart);
    }

    private void setBattleStart() => GoOnFrom(BattleStatus.Prepare, BattleStatus.Start);

    private void runBattleStartAction()
    {
        ShowHUD(true);
        // An inactive hero can't fight, so the death is triggered here and the stage cycle isn't
        // entered.
        if (!hero.active)
        {
            hero.triggerDeath();
            return;
        }

        battleStartEvent?.Invoke();
        battleStatus = BattleStatus.WavePrepareGuide;
    }

    private void runWavePrepareGuide()
    {
        if (targetStage > 0 && isNormalBattle)
        {
            changeStageByOffline(FindStartStage()); // the player was away during a breakthrough or a reset
            return;
        }

        mainData.checkPopBountyWindow();
        PostAll(BeforeStage);
        // The notifications come before the wait, so a guide they open can hold the battle: the
        // frame action doesn't go on to WavePrepare while IsHeld is true.
        WaitFor(0.1f);
    }

    /// <summary>
    /// A normal battle passes to WaveStart within this same call; other battles wait until the
    /// stage object calls back.
    /// </summary>
    private void runBattleWavePrepare()
    {
        wavePrepareEvent?.Invoke();
        if (isNormalBattle)
            runBattleWavePrepareOver();
        else
            stageObj.runWavePrepare(runBattleWavePrepareOver);
    }

    private void runBattleWavePrepareOver() => GoOnFrom(BattleStatus.WavePrepare, BattleStatus.WaveStart);

    private void runBattleWaveStart()
    {
        stageObj.updateStageResourceRate();
        mainNode.battleUINode.waveNode.reload(stageObj.totalFoeCount);
        var banner = mainNode.uiNode.stageInfoNode;
        banner.stageInfoNode.status.SelectedPage = "normal";

        // Both conditions are needed: a battle that has just begun at the first stage of a place
        // has changed no stage, so it takes the plain start animation.
        if (_stageChanged && stageObj.BeginsNewPlace)
        {
            // The room moves in its next place now, and reports when the stage may go on.
            banner.playBgBeginAction(
                LocalizedUtils.Format("第{0}关", displayStage), runBgStageAppear, stageObj.isTimeLimitOrBossStage, stageObj.isTimeLimitStage);
            if (chapterMode == ChapterMode.Trial200)
                hero.enterChangeBg2State();
            else
                hero.enterChangeBgState();
            bgStageChangeEvent?.Invoke();
            heroResetTriggerNumEvent?.Invoke();
        }
        else
        {
            stageObj.runWaveStartAni(_stageChanged, () => heroResetTriggerNumEvent?.Invoke(), setBattleWaveStayPrepare);
        }

        // Cleared only after both branches above have read it, or the next start would pass for a
        // change of stage.
        _stageChanged = false;
        waveStartEvent?.Invoke();
    }

    /// <summary>Continues after the banner, unless a reset began meanwhile.</summary>
    private void runBgStageAppear()
    {
        if (battleStatus == BattleStatus.WaveStart)
            heroJumpEvent?.Invoke();
    }

    /// <summary>
    /// The detour through WaveStartReward needs a normal battle with a reward waiting; otherwise
    /// the guides before the fight come next.
    /// </summary>
    private void setBattleWaveStayPrepare() => GoOnFrom(
        BattleStatus.WaveStart,
        isNormalBattle && nextPrepareStageReward != null ? BattleStatus.WaveStartReward : BattleStatus.WaveStayGuide);

    /// <summary>Called when the room's next place is about to arrive.</summary>
    private void bgPrepareEvent()
    {
        // The room may report after a reset has begun, and the banner must not flip then.
        if (battleStatus != BattleStatus.WaveStart)
            return;

        var banner = mainNode.uiNode.stageInfoNode;
        var floor = banner.stageInfoNode.floorNode;
        floor.floorLabel.Text = LocalizedUtils.StringForKey(chapterConfig?.getChangeBgConfig(stageObj.currentStageId)?.name);
        floor.stageLabel.Text = LocalizedUtils.Format("第{0}关", displayStage);
        banner.playFlipAction(onPlayFlipAction);
    }

    /// <summary>
    /// Runs as the callback of the flip and replaces the "normal" page, which runBattleWaveStart
    /// selects again for the next stage.
    /// </summary>
    private void onPlayFlipAction()
    {
        mainNode.uiNode.stageInfoNode.HidePlace();
        mainNode.uiNode.stageInfoNode.stageInfoNode.status.SelectedPage = "floor";
    }

    /// <summary>
    /// The status is tested twice: here before the closing animation, and again in
    /// setBattleWaveStayPrepare when that animation ends.
    /// </summary>
    private void bgOverEvent()
    {
        if (battleStatus == BattleStatus.WaveStart)
            mainNode.uiNode.stageInfoNode.playBgEndAction(setBattleWaveStayPrepare);
    }

    private void runBattleWaveStayGuide()
    {
        mainNode.checkPopRateWindow();
        PostAll(BeforeFight);
        WaitFor(0.5f);
        // With another window on top nothing is recorded, so the offer can still be made before a
        // later stage.
        if (!mainData.canMainPopFirstPay() || PopupManager.Instance.GetTopWindow() != null)
            return;

        mainData.addMainPopFirstPay();
        OfferFirstPay();
    }

    private void runBattleWaveStay()
    {
        mainNode.uiNode.reloadLockStatus();
        resetHurtId();
        waveStayEvent?.Invoke();
    }

    private void updateBattleWaveStay(float dt)
    {
        // Updating the stage first lets a win in this frame count at once. While a guide animation
        // holds the battle, the stage is still updated but its end has to wait.
        stageObj.update(dt);
        if (stageObj.isStageOver && !GuideAnimeManager.Instance.HoldBattle)
            GoOnFrom(BattleStatus.WaveStay, BattleStatus.WaveOverAnime);
    }

    /// <summary>
    /// Runs whichever status follows, so a lost fight also passes through here.
    /// </summary>
    private void leaveBattleWaveStay(BattleStatus next)
    {
        var hud = mainNode.battleUINode;
        if (hud.modePage.SelectedPage != "normal" && stageObj.hideTopUIWhenStageChange)
            hud.modePage.SelectedPage = "none";
        hud.gameInfoNode.progressNode.showWaveNode.SelectedIndex = 0;
        stageObj.leaveWaveStayEvent();
    }

    private void runBattleWaveAnimeOver()
    {
        waveOverAnimeEvent?.Invoke();
        // Guides don't delay this wait, because the frame action of WaveOverAnime passes no hold.
        WaitFor(stageObj.waveOverAnimeLength);
    }

    private void runBattleWaveOver()
    {
        if (stageObj.resetEquipmentRandom())
            mainData.recordParameters();
        waveOverEvent?.Invoke();
        var won = stageObj.currentStage + 1;
        // Reports each tenth stage when it beats the best one: with currentStage 19 and maxStage
        // 19, won is 20 and is reported; with maxStage already 20 it isn't.
        if (isNormalBattle && chapterData!.maxStage < won && won % StagesPerReport == 0)
            StatManager.gt_pass_stage(mainNode.curStage, mainNode.maxStageOfCurRun);
        saveStage();
        // True skips the statistics, the change of stage and the move to WaveReward.
        if (stageObj.runWaveOver())
            return;

        if (isNormalBattle)
        {
            mainData.statTG();
            mainData.statTGGQ(new TaskParameters(displayStage));
            mainData.statTGMAX(new TaskParameters(displayStage));
        }

        mainNode.uiNode.stageInfoNode.showPassed(LocalizedUtils.StringForKey("通过关卡"));
        var next = stageObj.currentStage + 1;
        // At the limit the same stage is repeated: with a stageLimit of 1000, stage 999 leads to
        // 1000, while stage 1000 passes the chapter and stays at 1000.
        if (isNormalBattle && stageObj.currentStage >= chapterData!.con.stageLimit)
        {
            mainNode.passChapter(chapterData, BattleResultType.Succ);
            next = stageObj.currentStage;
        }

        stageObj.changeStage(next);
        _stageChanged = true;
        bgWaveOverEvent?.Invoke();
        // Set last, because the setter runs the actions of WaveReward, which should find the next
        // stage in place.
        battleStatus = BattleStatus.WaveReward;
    }

    private void ShowHUD(bool shown)
    {
        mainNode.battleUINode.Touchable = shown;
        mainNode.battleUINode.Visible = shown;
    }

    private static void PostAll(string[] notifications)
    {
        foreach (var notification in notifications)
            GuideDataHandler.PostNotification(notification);
    }

    /// <summary>
    /// Neither checks whether the offer is due nor records it; runBattleWaveStayGuide does both
    /// before calling.
    /// </summary>
    public static void OfferFirstPay()
    {
        PopupManager.Instance.AddPopupOption(PopupNodeOption.FirstPayWindow);
        PopupManager.Instance.TriggerPopupOption();
    }
}
