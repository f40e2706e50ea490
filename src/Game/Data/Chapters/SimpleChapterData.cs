/*
 * Tracks one chapter's status, stages and counters, and tells listeners through events when they
 * change. unlock, pass and reUnlock go through Move, and raise their event only if it accepts the
 * step from the expected status. setStatus, reset and the reload methods assign the status
 * directly, so listeners hear nothing of those changes. The reward list is derived from the
 * configuration and hadClaimFirstReward, and is rebuilt by updateReward.
 */
namespace Game.Data;

/// <summary>The player's progress in one chapter.</summary>
public partial class SimpleChapterData<A, B> : StatusData<A, ChapterStatus>, ISimpleChapterData
    where A : SimpleChapterConfig
    where B : SimpleChapterData<A, B>
{
    public event Action? unlockAction;

    public event Action? passAction;

    public event Action? updateAction;

    public event Action? maxStageChangeEvent;

    [Saved] public int stage { get; protected set; }

    /// <summary>The highest stage that was ever reached.</summary>
    [Saved] public int maxStage { get; protected set; }

    [Saved] public int maxStageOfCurRun { get; protected set; }

    [Saved] public int battleCount { get; protected set; }

    [Saved] public int failCount { get; protected set; }

    public ISimpleChapterData? prev { get; set; }

    public ISimpleChapterData? next { get; set; }

    public ChapterMode chapterMode { get; set; }

    [Saved] public bool hadClaimFirstReward { get; protected set; }

    public virtual CBData? cbData { get; set; }

    /// <summary>The current reward for passing the chapter.</summary>
    public SimpleRewardListConfig reward { get; private set; } = null!;

    public bool passStatus => status == ChapterStatus.Pass;

    /// <summary>
    /// True only while the chapter is open and not yet passed; isUnlocked is the wider test and
    /// relies on Lock being below the other statuses in the enum.
    /// </summary>
    public bool unlockStatus => status == ChapterStatus.Unlock;

    public int passed => passStatus ? 1 : 0;

    public bool isUnlocked => status > ChapterStatus.Lock;

    public SimpleChapterConfig con => config;

    public int stageLimit => config.stageLimit;

    public override void initialize()
    {
        base.initialize();
        reward = new SimpleRewardListConfig();
    }

    public virtual bool unlock()
    {
        if (!Move(ChapterStatus.Lock, ChapterStatus.Unlock))
            return false;

        unlockAction?.Invoke();
        return true;
    }

    public virtual bool pass()
    {
        // Cleared before the status check, so winning an already passed chapter also ends the
        // series of failures.
        failCount = 0;
        if (!Move(ChapterStatus.Unlock, ChapterStatus.Pass))
            return false;

        passAction?.Invoke();
        return true;
    }

    /// <summary>Makes a passed chapter count as not passed again.</summary>
    public bool reUnlock()
    {
        if (!Move(ChapterStatus.Pass, ChapterStatus.Unlock))
            return false;

        unlockAction?.Invoke();
        return true;
    }

    public virtual void updateParams(int stage, bool reset = false)
    {
        // With reset set, the new stage is taken only if the configuration has needResetWhenPass;
        // otherwise the old one stays. At stage 5, updateParams(0, true) then gives 0 or 5.
        if (config.needResetWhenPass || !reset)
            this.stage = stage;

        // Compares the property, not the parameter, because the parameter may just have been
        // ignored.
        maxStageOfCurRun = Math.Max(maxStageOfCurRun, this.stage);
        if (this.stage > maxStage)
        {
            maxStage = this.stage;
            maxStageChangeEvent?.Invoke();
        }

        updateAction?.Invoke();
    }

    public virtual void addBattleCount() => battleCount++;

    public virtual void addFailCount() => failCount++;

    /// <summary>
    /// Overwrites the run's maximum, so it can also lower it; maxStage is not touched.
    /// </summary>
    public virtual void onResetStage(int stage) => maxStageOfCurRun = stage;

    public virtual void setStatus(ChapterStatus status) => this.status = status;

    public void setStage(int stage) => this.stage = stage;

    public virtual void claimFirstReward()
    {
        if (hadClaimFirstReward)
            return;

        // Must be set before updateReward, which reads it to leave out the first reward.
        hadClaimFirstReward = true;
        updateReward();
    }

    public void updateReward()
    {
        reward.clear();
        if (!hadClaimFirstReward)
            reward.add(config.firstReward);
        reward.add(config.reward);
    }

    /// <summary>Sets the progress to <paramref name="chapter"/>, passed or not.</summary>
    public virtual void reset(int chapter, bool passed)
    {
        var reached = passed ? chapter + 1 : chapter;
        // For chapter 3, passed gives reached 4: ids 1 to 3 become Pass, 4 Unlock and later ones
        // Lock. Not passed gives reached 3, so 3 itself is Unlock.
        status = id < reached ? ChapterStatus.Pass : id == reached ? ChapterStatus.Unlock : ChapterStatus.Lock;
        stage = 0;
        maxStage = 0;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        // Stored as a number under the key that reloadDataByData reads back.
        cacheData["status"] = (int)status;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        // Without saved progress only the chapter with id 1 is open.
        status = id == 1 ? ChapterStatus.Unlock : ChapterStatus.Lock;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (ChapterStatus)parameters.intValue("status");
    }

    protected override void updateValue()
    {
        base.updateValue();
        updateReward();
    }
}
