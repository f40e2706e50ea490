namespace Game.Battle;

/// <summary>
/// The running battle, from its opening to its result. It always has one <see cref="BattleStatus"/>; the table in the
/// constructor defines what happens in each, and the other files of this class contain the actions. Its events
/// tell listeners when something happens.
/// </summary>
public sealed partial class BattleObject : EducationObject
{
    /// <summary>What lasts from the start of a battle to its end.</summary>
    private readonly Scope runScope = new();

    private bool _stopBattleDirty;
    private BattleResultType _resultType;

    public BattleObject()
    {
        On(BattleStatus.Anime, runBattleAnimeAction);
        On(BattleStatus.Prepare, runBattlePrepareAction);
        On(BattleStatus.Start, runBattleStartAction);
        On(BattleStatus.WavePrepareGuide, runWavePrepareGuide, dt => GoOn(dt, BattleStatus.WavePrepare, IsHeld));
        On(BattleStatus.WavePrepare, runBattleWavePrepare);
        On(BattleStatus.WaveStart, runBattleWaveStart);
        On(BattleStatus.WaveStartReward, null, updateBattleWaveStartReward);
        On(BattleStatus.WaveStayGuide, runBattleWaveStayGuide, dt => GoOn(dt, BattleStatus.WaveStay, IsHeld));
        On(BattleStatus.WaveStay, runBattleWaveStay, updateBattleWaveStay, leaveBattleWaveStay);
        On(BattleStatus.WaveOverAnime, runBattleWaveAnimeOver, dt => GoOn(dt, BattleStatus.WaveOver));
        On(BattleStatus.WaveOver, runBattleWaveOver);
        On(BattleStatus.WaveReward, runWaveReward, updateWaveReward);
        On(BattleStatus.FailAnime, runBattleFailAnimeAction, updateBattleFailAnime);
        On(BattleStatus.Fail, runBattleFailAction, updateBattleFail, leaveBattleFailAction);
        On(BattleStatus.Revive, runBattleRevive, leave: leaveBattleRevivecAction);
        On(BattleStatus.TimeOutRevive, runBattleTimeOutRevive, leave: leaveBattleRevivecAction);
        On(BattleStatus.StopAnime, runBattleStopAnimeAction);
        On(BattleStatus.Stop, runBattleStopAction);
        On(BattleStatus.BreakthroughPrepare, runBreakthroughPrepareAction);
        On(BattleStatus.Breakthrough, runBreakthroughAction);
        On(BattleStatus.BreakthroughAnimeOver, () => breakthroughAnimeOverEvent?.Invoke());
        On(BattleStatus.BreakthroughOver, runBreakthroughOverAction);
        On(BattleStatus.ResetPrepare, runBattleResetPrepareAction, dt => GoOn(dt, BattleStatus.Reset));
        On(BattleStatus.Reset, () => hero.enterResetState());
        On(BattleStatus.ResetOver, runBattleResetOverAction);
        On(BattleStatus.TrialWait, runBattleTrialWaitAction);
        On(BattleStatus.TrialPrepare, runBattleTrialPrepareAction);
        On(BattleStatus.TrialStart, runBattleTrialStartAction);
    }

    /// <summary>Raised when a battle for another chapter or trial begins.</summary>
    public event Action? changeBattleModeEvent;

    public event Action<BattleStatus>? changeBattleStatusEvent
    {
        add => battleStatusObject.statusChangeEvent += value;
        remove => battleStatusObject.statusChangeEvent -= value;
    }

    public StatusObject<BattleStatus> battleStatusObject { get; } = new();

    /// <summary>Setting it leaves the old status and enters the new one.</summary>
    public BattleStatus battleStatus
    {
        get => battleStatusObject.status;
        set => battleStatusObject.status = value;
    }

    public bool inBattle => battleStatus is >= BattleStatus.Prepare and <= BattleStatus.Stop;

    /// <summary>Whether a stage is being fought.</summary>
    public bool isProgress => battleStatus is >= BattleStatus.Start and <= BattleStatus.WaveReward;

    public bool inBreakthrough => battleStatus is >= BattleStatus.BreakthroughPrepare and <= BattleStatus.BreakthroughOver;

    public bool inReset => battleStatus is >= BattleStatus.ResetPrepare and <= BattleStatus.ResetOver;

    public bool canPlayGuideAnime => !inReset;

    /// <summary>The speed of the battle's own timers. The speed of the whole game is <see cref="playSpeed"/>.</summary>
    public float battleTimeScale { get; set; } = 1;

    /// <summary>The number of callers that keep the battle waiting between two stages.</summary>
    public int pauseBattleCount { get; set; }

    /// <summary>The number of callers that stop the time of a stage.</summary>
    public int pauseTimingCount { get; set; }

    private bool CanBeEnded => battleStatus <= BattleStatus.TimeOutRevive && !_stopBattleDirty;

    private bool IsHeld => GuideDataHandler.Instance.holdsBattle || GuideAnimeManager.Instance.HoldBattle || pauseBattleCount > 0;

    public override void start() => startRevive();

    public override void update(float dt)
    {
        dt *= battleTimeScale;
        forceUpdate(Time.UnscaledDelta);
        GameSoundManager.SetBattleInSight(mainNode.inBattleScene);
        updateAutoAttack(dt);
        updateFoe();
        updateHero(dt);
        FrameFight(dt);
        battleStatusObject.update(dt);
        updateByStopBattleDirty();
    }

    /// <summary>Updates what goes on while the battle is paused.</summary>
    public void forceUpdate(float dt)
    {
        if (battleStatus == BattleStatus.None)
            return;

        mainNode.battleUINode.leftPunchBtn.update(dt);
        mainNode.battleUINode.rightPunchBtn.update(dt);
        updateEnemyNotice(dt);
    }

    public override void stop()
    {
        stopRevive();
        battleStatusObject.clearAction(); // a late answer begins nothing any more
    }

    /// <summary>Starts a battle. None may be running.</summary>
    /// <param name="stageObj">The battle's rules; null for the usual ones of the chapter.</param>
    /// <param name="recordData">An interrupted run to continue.</param>
    public void startBattle(ISimpleChapterData chapterData, BattleStageObject? stageObj, RecordData? recordData)
    {
        this.chapterData = chapterData;
        chapterConfig = chapterData.con as ChapterConfig;
        chapterMode = chapterData.chapterMode;
        initStage(stageObj);
        mainNode.DressFor(this.stageObj);
        updateStageResourceRate();
        initProperty();
        if (edge != null)
        {
            hero.footCenter = edge.moveRect.Center;
            hero.triggerReset();
            hero.startChapter(chapterData);
        }
        else
        {
            startRoom();
            startHero();
            startAStar();
            startPlaySpeed();
            initFoe();
        }

        startAutoAttack();
        startStage();
        startUI();
        startReset();
        startBreakthrough();
        startSound();
        startFoe();
        startRecord(recordData);
        if (isNormalBattle)
            LeaveForgottenWindows();

        _stopBattleDirty = false;
        _resultType = BattleResultType.None;
        battleStatus = BattleStatus.Anime;
        reloadPlaySpeed();
        changeBattleModeEvent?.Invoke();
    }

    /// <summary>Stops the battle. The hero and the room are kept for the next one.</summary>
    public void stopBattle()
    {
        if (chapterData != null)
            StopRun();
        EndRun();
    }

    /// <summary>Stops everything, because the main screen is being closed.</summary>
    public void forceStopBattle()
    {
        foreach (var group in FightingGroups)
            unitMgr.pushUnits(group);
        if (chapterData != null)
            StopRun();
        stopPlaySpeed();
        stopProperty();
        stopAStar();
        stopHero();
        stopRoom();
        EndRun();
    }

    /// <summary>Requests the end of the battle. The first request in a frame decides the result.</summary>
    public void stopBattleDirty(BattleResultType type = BattleResultType.Fail)
    {
        if (!CanBeEnded)
            return;

        _resultType = type;
        _stopBattleDirty = true;
    }

    /// <summary>Ends the battle because the chapter is won.</summary>
    public void checkChapterOver() => stopBattleDirty(BattleResultType.Succ);

    /// <summary>Ends the battle because the player enters a trial.</summary>
    public void forceStop() => stopBattleDirty(BattleResultType.Force);

    private void updateByStopBattleDirty()
    {
        if (!_stopBattleDirty)
            return;

        _stopBattleDirty = false;
        battleStatus = BattleStatus.StopAnime;
    }

    private void On(BattleStatus status, Action? enter, Action<float>? frame = null, Action<BattleStatus>? leave = null)
    {
        if (enter != null)
            battleStatusObject.statusActions[status] = enter;
        if (frame != null)
            battleStatusObject.updateActions[status] = frame;
        if (leave != null)
            battleStatusObject.leaveActions[status] = leave;
    }

    private void StopRun()
    {
        foreach (var group in FightingGroups)
            unitMgr.deleteUnits(group);
        battleStatus = BattleStatus.Stop;
        stopRecord();
        runScope.Clear();
        stopStage();
        stopFoe();
    }

    private void EndRun()
    {
        chapterData = null;
        battleStatus = BattleStatus.None;
    }

    /// <summary>
    /// Changes the status only if the battle still has the expected one. For windows and animations that have ended: the hero may
    /// have died meanwhile.
    /// </summary>
    private void GoOnFrom(BattleStatus status, BattleStatus next)
    {
        if (battleStatus == status)
            battleStatus = next;
    }

    private void WaitFor(float seconds) => battleStatusObject.Clock.Start(seconds);

    private void GoOn(float dt, BattleStatus next, bool held = false)
    {
        if (!held)
            battleStatusObject.GoOn(dt, next);
    }
}
