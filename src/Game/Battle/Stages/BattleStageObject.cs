namespace Game.Battle;

/// <summary>
/// The rules of one run through a chapter: who comes, when a stage is won, what it gives. The battle drives it from stage to stage; a
/// kind of battle with other rules overrides what it does differently.
/// </summary>
public partial class BattleStageObject : EducationObject
{
    /// <summary>What the run listens to. It ends with the run.</summary>
    protected readonly Scope runScope = new();

    private ChapterBgConfig? _bg;

    public ISimpleChapterData chapterData { get; set; } = null!;

    public ChapterConfig? chapterConfig => chapterData.con as ChapterConfig;

    /// <summary>Creates the foes.</summary>
    public ChapterStageObject bornObject { get; private set; } = null!;

    public StatusObject<BattleStageObjectStatus> statusObject { get; private set; } = null!;

    public BattleStageObjectStatus baseStatus
    {
        get => statusObject.status;
        set => statusObject.status = value;
    }

    /// <summary>Index of the current stage, from 0.</summary>
    public int currentStage
    {
        get => bornObject.currentWave;
        protected set => bornObject.currentWave = value;
    }

    /// <summary>Number of the current stage in configuration, from 1.</summary>
    public virtual int currentStageId => currentStage + 1;

    /// <summary>Number of the current stage as the player sees it, from 1.</summary>
    public virtual int displayStage => currentStage + 1;

    public int totalFoeCount => bornObject.totalFoeCount;

    public ChapterWaveConfig? waveConfig => bornObject.currentWaveObj?.config;

    public bool isTimeLimitStage => waveConfig is { timeLimit: > 0 };

    public bool isBossStage => waveConfig is { isBoss: true };

    public bool isTimeLimitOrBossStage => isTimeLimitStage || isBossStage;

    public virtual bool isStageOver => baseStatus > BattleStageObjectStatus.StayOver;

    public virtual bool reachMaxStage => bornObject.reachMaxStage;

    /// <summary>How strong the foes of the stage are.</summary>
    public ChapterDifficultyConfig? difficulty { get; protected set; }

    /// <summary>Where the stage takes place; before the first one, where that will be.</summary>
    public ChapterBgConfig bg
    {
        get => _bg ?? chapterConfig?.getBgConfig(getCurrentStage(chapterData.stage) + 1) ?? ChapterBgConfig.DefaultBg;
        protected set => _bg = value;
    }

    /// <summary>The hero leaps to another place before this stage.</summary>
    public virtual bool BeginsNewPlace => chapterConfig?.getChangeBgConfig(currentStageId) != null;

    public virtual float waveOverAnimeLength => isTimeLimitOrBossStage ? 0.5f : 0.2f;

    public virtual bool hideTopUIWhenStageChange => true;

    /// <summary>The player may change weapons during the battle.</summary>
    public virtual bool canToggleWeapon => true;

    public override void init()
    {
        base.init();
        statusObject = new StatusObject<BattleStageObjectStatus>();
        statusObject.statusActions[BattleStageObjectStatus.Prepare] = runPrepare;
        statusObject.statusActions[BattleStageObjectStatus.Stay] = runStay;
        statusObject.statusActions[BattleStageObjectStatus.Over] = runOver;
        statusObject.updateActions[BattleStageObjectStatus.Stay] = updateStay;
        statusObject.updateActions[BattleStageObjectStatus.StayOver] = updateStayOver;
        statusObject.updateActions[BattleStageObjectStatus.Over] = updateOver;
        bornObject = new ChapterStageObject();
    }

    public override void start()
    {
        runScope.Listen(battleObject, it =>
        {
            it.unitPushEvent += unitPushEvent;
            it.unitMirrorEvent += unitMirrorEvent;
            it.wavePrepareEvent += wavePrepareEvent;
            it.waveStayEvent += waveStayEvent;
            it.waveOverAnimeEvent += waveOverAnimeEvent;
            it.foePrepareStartEvent += foePrepareStartEvent;
            it.foePrepareOverEvent += foePrepareOverEvent;
            it.foePrepareOverEvent += StartClock;
            it.foeChangeHealthEvent += onFoeHealthChange;
            it.foeDeathEvent += foeDeathEvent;
        });
        startRecord();
        timeStatus = BattleStageTimeStatus.None;
        startAutoSelect();
        startRevive();
        startEquipmentRandom();
        bornObject.initialize(chapterData, WaveObj_CreateFoeAction, WaveObj_FinishAction);
        bornObject.mainNode = mainNode;
        bornObject.start();
    }

    /// <summary>Called only while the stage is fought.</summary>
    public override void update(float dt)
    {
        statusObject.update(dt);
        updateRevive(Engine.Time.UnscaledDelta);
        UpdateTeamsAndShapes(dt);
    }

    public override void stop()
    {
        baseStatus = BattleStageObjectStatus.None;
        bornObject.stop();
        stopRevive();
        stopEquipmentRandom();
        stopAutoSelect();
        runScope.Clear();
        stopBossWave();
        StopTeamsAndShapes();
        stopRecord();
        createFoeEvent = null;
        ahead.Clear();
    }

    /// <param name="targetStage">Index from 0. It is limited to the chapter's last stage.</param>
    public void changeStage(int targetStage)
    {
        CloseBars();
        bornObject.changeWave(Math.Min(targetStage, chapterData.con.stageLimit));
        runChangeStageAction();
        ReadAhead();
        foes.Clear();
        hasSecondChance = false;
        baseStatus = BattleStageObjectStatus.None;
    }

    public virtual void runChangeStageAction()
    {
        difficulty = chapterConfig?.getMainDifficultyConfig(currentStageId);
        _bg = chapterConfig?.getBgConfig(currentStageId);
        reloadHealth();
        reloadFoeExp();
    }

    /// <summary>The stage at which a run begins.</summary>
    public virtual int getCurrentStage(int stage) => stage;

    public virtual void runPrepare()
    {
        if (waveConfig?.sign != null)
            battleObject.hero.triggeStageSignSkill();
    }

    /// <summary>Called when the fight begins, and again after a revival: then bar and clock go on.</summary>
    public virtual void runStay()
    {
        if (!isTimeLimitOrBossStage)
            bossStatus = BattleStageBossStatus.None;
        else if (bossStatus != BattleStageBossStatus.Stay)
            bossStatus = BattleStageBossStatus.Prepare;

        if (!isTimeLimitStage)
            timeStatus = BattleStageTimeStatus.None;
        else if (timeStatus != BattleStageTimeStatus.Stay)
            timeStatus = BattleStageTimeStatus.Prepare;
    }

    public virtual void runOver()
    {
        if (isTimeLimitStage)
            timeStatus = BattleStageTimeStatus.Over;
        if (isTimeLimitOrBossStage)
            bossStatus = BattleStageBossStatus.Over;
        battleObject.hero.removeStageSkill();
    }

    public virtual void updateStay(float dt)
    {
        bornObject.update(dt);
        updateTimeLimit(dt);
    }

    public virtual void updateStayOver(float dt)
    {
        bornObject.update(dt);
        updateTimeLimit(dt);
        checkStageOver();
    }

    public virtual void updateOver(float dt) { }

    public virtual void wavePrepareEvent()
    {
        if (baseStatus == BattleStageObjectStatus.None)
            baseStatus = BattleStageObjectStatus.Prepare;
    }

    public virtual void waveStayEvent()
    {
        if (baseStatus is BattleStageObjectStatus.Prepare or BattleStageObjectStatus.Stay)
            baseStatus = BattleStageObjectStatus.Stay;
        changeUIOnWaveStay();
    }

    public virtual void changeUIOnWaveStay() { }

    public virtual void leaveWaveStayEvent() { }

    /// <summary>Called before a stage, for what the player has to choose there.</summary>
    public virtual void runWavePrepare(Action callback) => callback();

    public virtual void runWaveReward(Action callback) => callback();

    /// <returns>Whether the run has ended; otherwise the next stage follows.</returns>
    public virtual bool runWaveOver() => false;

    /// <summary>Ends the run with success.</summary>
    public virtual void stopBattle()
    {
        stopBattleUnit();
        stopBattleResult();
    }

    /// <summary>Makes all foes immune to hits.</summary>
    public virtual void stopBattleUnit()
    {
        foreach (var enemy in unitMgr.activeEnemies())
        {
            if (enemy is HealthUnit { canBeAttackObj: { } flag })
                flag.result = false;
        }
    }

    public virtual void stopBattleResult() => battleObject.stopBattleDirty(BattleResultType.Succ);

    /// <summary>Ends the run because the hero has fallen.</summary>
    public virtual void loseBattle() => battleObject.stopBattleDirty(BattleResultType.Fail);

    /// <summary>Ends the run because the player gives up.</summary>
    public virtual void quitBattle()
    {
        LetFoesLeave();
        unitMgr.deleteUnitsByDirty(UnitGroup.FoeBullet);
        battleObject.stopBattleDirty(BattleResultType.Fail);
    }

    public virtual void afterClaimReward(bool passed) { }

    private void waveOverAnimeEvent()
    {
        if (baseStatus == BattleStageObjectStatus.Over)
            baseStatus = BattleStageObjectStatus.None;
    }

    /// <summary>Called when all foes of the stage have come.</summary>
    private void WaveObj_FinishAction()
    {
        if (baseStatus == BattleStageObjectStatus.Stay)
            baseStatus = BattleStageObjectStatus.StayOver;
    }

    /// <summary>Closes the boss's bar and the countdown of a stage that is left before it is won.</summary>
    private void CloseBars()
    {
        if (timeStatus != BattleStageTimeStatus.None)
            timeStatus = BattleStageTimeStatus.Over;
        if (bossStatus != BattleStageBossStatus.None)
            bossStatus = BattleStageBossStatus.Over;
    }

    private void checkStageOver()
    {
        if (baseStatus == BattleStageObjectStatus.StayOver && foes.Count == 0)
            baseStatus = BattleStageObjectStatus.Over;
    }
}

/// <summary>The phases of a stage.</summary>
public enum BattleStageObjectStatus
{
    None = 0,
    Prepare = 1,

    /// <summary>Foes come.</summary>
    Stay = 2,

    /// <summary>All foes have come, and some are left.</summary>
    StayOver = 3,

    /// <summary>All foes are gone.</summary>
    Over = 4,
}
