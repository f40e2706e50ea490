using Game.Battle.Foes;
using Game.Data.Chapters;
using Game.Meta.Chapters;
using Game.Meta.Records;
using Game.Meta.Revives;

namespace Game.Battle.Stages;

/// <summary>The rules of one run through a chapter: who comes, when a stage is won, what it gives. Trials have rules of their own.</summary>
// TODO: stages - foes, boss and time limits, what foes leave behind
public partial class BattleStageObject : EducationObject
{
    public ISimpleChapterData chapterData { get; set; } = null!;

    public ChapterConfig? chapterConfig => chapterData.con as ChapterConfig;

    /// <summary>From 0.</summary>
    public int currentStage { get; protected set; }

    /// <summary>From 1, as configuration counts.</summary>
    public virtual int currentStageId => currentStage + 1;

    /// <summary>From 1, as the player counts.</summary>
    public virtual int displayStage => currentStage + 1;

    /// <summary>Where the stage takes place.</summary>
    public ChapterBgConfig bg => chapterConfig?.getBgConfig(currentStageId) ?? ChapterBgConfig.DefaultBg;

    /// <summary>Seconds that were used of the stage's time.</summary>
    public float currentTimeLimit { get; set; }

    /// <summary>One of <see cref="BattleStageTimeStatus"/>.</summary>
    public int timeStatus { get; set; }

    public bool isTimeOut => timeStatus == BattleStageTimeStatus.Timeout;

    public virtual bool isStageOver => false;

    public virtual bool isTimeLimitStage => false;

    public virtual bool isTimeLimitOrBossStage => isTimeLimitStage;

    public virtual int totalFoeCount => 0;

    public virtual float waveOverAnimeLength => isTimeLimitOrBossStage ? 0.5f : 0.2f;

    public virtual bool hideTopUIWhenStageChange => true;

    public virtual bool canToggleWeapon => true;

    public virtual bool canRevive => false;

    public virtual bool canTimeOutRevive => false;

    public virtual int reviveType => ReviveType.Normal;

    /// <summary>The run can be continued after the program has ended.</summary>
    public virtual bool needRecord => false;

    /// <summary>How much a foe without amounts of its own leaves behind.</summary>
    public virtual double singleEnemyGold => 0;

    public virtual double singleEnemyHonor => 0;

    public virtual double singleEnemyBattleGold => 0;

    public void changeStage(int targetStage)
    {
        currentStage = Math.Min(targetStage, chapterData.con.stageLimit);
        runChangeStageAction();
    }

    public virtual void runChangeStageAction() { }

    public virtual int getCurrentStage(int stage) => stage;

    public virtual void updateStageResourceRate() { }

    public virtual void leaveWaveStayEvent() { }

    /// <summary>Gear is found by chance; from now on by other chances.</summary>
    public virtual bool resetEquipmentRandom() => false;

    public virtual void runPrepareAni(Action callback) => callback();

    public virtual void runBattleStartAni(Action callback) => callback();

    public virtual void runWavePrepare(Action callback) => callback();

    public virtual void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        callBack();
    }

    public virtual void runWaveReward(Action callback) => callback();

    /// <returns>Whether the stage goes on by itself; otherwise the next one follows.</returns>
    public virtual bool runWaveOver() => false;

    public virtual void revive() { }

    /// <summary>The player gives up.</summary>
    public virtual void quitBattle()
    {
        foreach (var foe in unitMgr.activeEnemies())
            ((Foe)foe).enterLeaveState();
        unitMgr.deleteUnitsByDirty(UnitGroup.FoeBullet);
        battleObject.stopBattleDirty(BattleResultType.Fail);
    }

    public virtual void afterClaimReward(bool passed) { }

    public virtual void prepareRecord(RecordData recordData) { }

    public virtual void loadByRecord(RecordData recordData) { }

    public virtual void saveRecord(RecordData recordData) { }

    public virtual void saveReviveRecord() { }

    /// <param name="leaveBattleType">One of <see cref="LeaveBattleType"/>.</param>
    public virtual void collectGold(Foe foe, double gold, int leaveBattleType, bool needAni) { }

    public virtual void collectHonor(Foe foe, double honor, int leaveBattleType, bool needAni) { }

    public virtual void collectBattleGold(Foe foe, double battleGold, int leaveBattleType, bool needAni) { }

    public virtual void collectInternalForce(Foe foe, double internalForce, int leaveBattleType, bool needAni) { }

    public virtual void collectPvpScore(Foe foe, double score, int leaveBattleType, bool needAni) { }
}
