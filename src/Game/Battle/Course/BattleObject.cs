namespace Game.Battle;

/// <summary>
/// The running battle, from its opening to its result. It is always in one <see cref="BattleStatus"/>; the table in
/// <see cref="startStatus"/> says what happens in each, and the other halves of this class do it. Who needs to know when something happens
/// listens to its events.
/// </summary>
public sealed partial class BattleObject : EducationObject
{
    private bool _stopBattleDirty;
    private int _resultType;

    /// <summary>Another chapter or trial is fought from now on.</summary>
    public event Action? changeBattleModeEvent;

    public event Action<int>? changeBattleStatusEvent
    {
        add => battleStatusObject.statusChangeEvent += value;
        remove => battleStatusObject.statusChangeEvent -= value;
    }

    public StatusObject battleStatusObject { get; private set; } = new();

    /// <summary>One of <see cref="BattleStatus"/>. Writing it leaves the old one and enters the new one.</summary>
    public int battleStatus
    {
        get => battleStatusObject.status;
        set => battleStatusObject.status = value;
    }

    public bool inBattle => battleStatus is >= BattleStatus.Prepare and <= BattleStatus.Stop;

    /// <summary>A stage is being fought.</summary>
    public bool isProgress => battleStatus is >= BattleStatus.Start and <= BattleStatus.WaveReward;

    public bool inBreakthrough => battleStatus is >= BattleStatus.BreakthroughPrepare and <= BattleStatus.BreakthroughOver;

    public bool inReset => battleStatus is >= BattleStatus.ResetPrepare and <= BattleStatus.ResetOver;

    public bool canPlayGuideAnime => !inReset;

    /// <summary>How fast the battle's own clocks run. The speed of everything is <see cref="playSpeed"/>.</summary>
    public float battleTimeScale { get; set; } = 1;

    /// <summary>So many want the battle to wait between two stages.</summary>
    public int pauseBattleCount { get; set; }

    /// <summary>So many want the time of a stage to stand.</summary>
    public int pauseTimingCount { get; set; }

    public float unitScale { get; private set; }

    public Vector2 unitVectorScale { get; private set; }

    /// <summary>What the screen shows of the field.</summary>
    public Rect battleBox { get; private set; }

    public Vector2 center { get; private set; }

    private bool CanBeEnded => battleStatus <= BattleStatus.TimeOutRevive && !_stopBattleDirty;

    private bool IsHeld => GuideDataHandler.Instance.holdsBattle || GuideAnimeManager.Instance.inAnime || pauseBattleCount > 0;

    public override void start()
    {
        startStatus();
        startBody();
        resetHurtId();
        startRevive();
        _stopBattleDirty = false;
        _resultType = BattleResultType.None;
        unitScale = 1.2f;
        unitVectorScale = new Vector2(unitScale);
        battleTimeScale = 1;
        pauseTimingCount = 0;
        battleBox = BattleUtils.Instance.designRect;
        center = battleBox.Center;
        battleStatus = BattleStatus.None;
    }

    public override void update(float dt)
    {
        dt *= battleTimeScale;
        forceUpdate(Time.UnscaledDelta);
        updateAutoAttack(dt);
        updateFoe();
        updateHero(dt);
        FrameFight(dt);
        battleStatusObject.update(dt);
        updateByStopBattleDirty();
    }

    /// <summary>What goes on while the battle stands still.</summary>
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
        resetHurtId();
        stopBody();
        stopStatus();
    }

    /// <summary>Only while no battle runs.</summary>
    /// <param name="stageObj">None makes the usual one for the chapter.</param>
    /// <param name="recordData">A run that was interrupted, to go on with.</param>
    public void startBattle(ISimpleChapterData chapterData, BattleStageObject? stageObj, RecordData? recordData)
    {
        this.chapterData = chapterData;
        chapterConfig = chapterData.con as ChapterConfig;
        chapterMode = chapterData.chapterMode;
        initStage(stageObj);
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

        _stopBattleDirty = false;
        _resultType = BattleResultType.None;
        battleStatus = BattleStatus.Anime;
        reloadPlaySpeed();
        changeBattleModeEvent?.Invoke();
    }

    /// <summary>Hero and room stay for the next battle.</summary>
    public void stopBattle()
    {
        if (chapterData != null)
            StopRun();
        EndRun();
    }

    /// <summary>The main screen goes, and everything with it.</summary>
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

    /// <summary>Asks for the end of the battle. The first to ask in a frame decides how it ended.</summary>
    /// <param name="type">One of <see cref="BattleResultType"/>.</param>
    public void stopBattleDirty(int type = BattleResultType.Fail)
    {
        if (!CanBeEnded)
            return;

        _resultType = type;
        _stopBattleDirty = true;
    }

    /// <summary>The chapter is won.</summary>
    public void checkChapterOver() => stopBattleDirty(BattleResultType.Succ);

    /// <summary>The player goes into a trial.</summary>
    public void forceStop() => stopBattleDirty(BattleResultType.Force);

    private void updateByStopBattleDirty()
    {
        if (!_stopBattleDirty)
            return;

        _stopBattleDirty = false;
        battleStatus = BattleStatus.StopAnime;
    }

    private void startStatus()
    {
        pauseBattleCount = 0;
        battleStatusObject = new StatusObject();
        On(BattleStatus.Anime, runBattleAnimeAction);
        On(BattleStatus.Prepare, runBattlePrepareAction);
        On(BattleStatus.Start, runBattleStartAction);
        On(BattleStatus.WavePrepareGuide, runWavePrepareGuide, dt => GoOnAfterWait(dt, BattleStatus.WavePrepare, IsHeld));
        On(BattleStatus.WavePrepare, runBattleWavePrepare);
        On(BattleStatus.WaveStart, runBattleWaveStart);
        On(BattleStatus.WaveStartReward, null, updateBattleWaveStartReward);
        On(BattleStatus.WaveStayGuide, runBattleWaveStayGuide, dt => GoOnAfterWait(dt, BattleStatus.WaveStay, IsHeld));
        On(BattleStatus.WaveStay, runBattleWaveStay, updateBattleWaveStay, leaveBattleWaveStay);
        On(BattleStatus.WaveOverAnime, runBattleWaveAnimeOver, dt => GoOnAfterWait(dt, BattleStatus.WaveOver));
        On(BattleStatus.WaveOver, runBattleWaveOver);
        On(BattleStatus.WaveReward, runWaveReward, updateWaveReward);
        On(BattleStatus.FailAnime, runBattleFailAnimeAction);
        On(BattleStatus.Fail, runBattleFailAction, updateBattleFail, leaveBattleFailAction);
        On(BattleStatus.Revive, runBattleRevive, leave: leaveBattleRevivecAction);
        On(BattleStatus.TimeOutRevive, runBattleTimeOutRevive, leave: leaveBattleRevivecAction);
        On(BattleStatus.StopAnime, runBattleStopAnimeAction);
        On(BattleStatus.Stop, runBattleStopAction);
        On(BattleStatus.BreakthroughPrepare, runBreakthroughPrepareAction);
        On(BattleStatus.Breakthrough, runBreakthroughAction);
        On(BattleStatus.BreakthroughAnimeOver, () => breakthroughAnimeOverEvent?.Invoke());
        On(BattleStatus.BreakthroughOver, runBreakthroughOverAction);
        On(BattleStatus.ResetPrepare, runBattleResetPrepareAction, dt => GoOnAfterWait(dt, BattleStatus.Reset));
        On(BattleStatus.Reset, () => hero.enterResetState());
        On(BattleStatus.ResetOver, runBattleResetOverAction);
        On(BattleStatus.TrialWait, runBattleTrialWaitAction);
        On(BattleStatus.TrialPrepare, runBattleTrialPrepareAction);
        On(BattleStatus.TrialStart, runBattleTrialStartAction);
    }

    private void On(int status, Action? enter, Action<float>? frame = null, Action<int>? leave = null)
    {
        if (enter != null)
            battleStatusObject.statusActions[status] = enter;
        if (frame != null)
            battleStatusObject.updateActions[status] = frame;
        if (leave != null)
            battleStatusObject.leaveActions[status] = leave;
    }

    private void stopStatus()
    {
        battleStatusObject.clearAction();
        battleStatusObject.clearStatus();
        battleStopAnimeEvent = null;
        breakthroughPrepareEvent = null;
        breakthroughAnimePrepareEvent = null;
        breakthroughAnimeOverEvent = null;
        breakthroughOverEvent = null;
        bgStageChangeEvent = null;
        bgWaveOverEvent = null;
        heroJumpEvent = null;
        resetPrepareEvent = null;
        resetOverEvent = null;
        resetRewardStartEvent = null;
    }

    private void StopRun()
    {
        foreach (var group in FightingGroups)
            unitMgr.deleteUnits(group);
        battleStatus = BattleStatus.Stop;
        stopRecord();
        stopSound();
        stopBreakthrough();
        stopReset();
        stopUI();
        stopStage();
        stopFoe();
        stopAutoAttack();
    }

    private void EndRun()
    {
        chapterData = null;
        battleStatus = BattleStatus.None;
    }

    /// <summary>For windows and animations that have ended: meanwhile the hero may have died, and the battle be elsewhere.</summary>
    private void GoOnFrom(int status, int next)
    {
        if (battleStatus == status)
            battleStatus = next;
    }

    private void WaitFor(float seconds) => battleStatusObject.Wait(seconds);

    private void GoOnAfterWait(float dt, int next, bool held = false)
    {
        if (!held)
            battleStatusObject.GoOnAfterWait(dt, next);
    }
}
