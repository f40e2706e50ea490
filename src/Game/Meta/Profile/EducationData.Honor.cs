namespace Game.State;

/// <summary>Stages and breakthroughs give honour, up to daily limits, once the merchant who takes it is unlocked.</summary>
public partial class EducationData
{
    public HonorDataRoot honorDataRoot => HonorDataHandler.Instance.dataRoot;

    /// <summary>Today's honour from stages.</summary>
    public double curCollectedHonor => honorDataRoot.curStageHonor;

    public double stageHonorCount => getProperty(BattleProperty.StageHonorCount);
    public double stageHonorRate => getProperty(BattleProperty.StageHonorRate);
    public double specTaskGetHonorRate => getProperty(BattleProperty.SpecTaskGetHonorRate);
    public double chapterGetHonorLimitRate => getProperty(BattleProperty.ChapterGetHonorLimitRate);
    public double stGetHonorRate => getProperty(BattleProperty.STGetHonorRate);
    public int stageHonorLimit => (int)getProperty(BattleProperty.StageHonorLimit);

    private bool EarnsHonor => unlockSystemDataRoot.daShuData.isUnlock;

    public double getHonorRewardByStage(int stageIndex) =>
        EarnsHonor ? (honorDataRoot.honorPerStage + stageHonorCount) * (1 + stageHonorRate + specTaskGetHonorRate) : 0;

    /// <summary>The additional honour from a special task.</summary>
    public double getHonorRewardByStageWithSpecTask(int stageIndex) =>
        EarnsHonor ? (honorDataRoot.honorPerStage + stageHonorCount) * specTaskGetHonorRate : 0;

    public double getMaxStageHonor() => MaxStageHonorAt(honorDataRoot.curConfig);

    /// <returns>-1 at the highest honour level.</returns>
    public double getNextMaxHonorPerDay() => honorDataRoot.nextConfig is { } next ? MaxStageHonorAt(next) : -1;

    /// <returns>-1 at the highest honour level.</returns>
    public int getMaxHonorAimStage() => honorDataRoot.nextConfig?.start ?? -1;

    /// <returns>The honour that the player got, within the daily limit.</returns>
    public double addStageHonor(double count)
    {
        var taken = honorDataRoot.addStageHonor(count, getMaxStageHonor());
        if (taken == 0)
            return 0;

        addResource(Resource.Honor, taken);
        saveHonor();
        return taken;
    }

    /// <returns>The honour of a breakthrough, within the daily limit. It counts once it is given: <see cref="addBreakthroughHonor"/>.</returns>
    public double getBreakthroughHonor(int stageCount) =>
        EarnsHonor ? honorDataRoot.WithinBreakthroughLimit(honorDataRoot.curConfig.honorPerBreakthrough * stageCount * (1 + stGetHonorRate)) : 0;

    /// <summary>Counts honour for the daily limit, in the frame in which the caller gives it.</summary>
    public void addBreakthroughHonor(double count)
    {
        honorDataRoot.addBreakthroughHonor(count);
        saveHonor();
    }

    public void saveHonor() => addCacheData("honor");

    private double MaxStageHonorAt(HonorConfig level) => (level.maxByStage + stageHonorLimit) * (1 + chapterGetHonorLimitRate);

    private void startHonor()
    {
        Scope.Listen(chapterData, it => it.maxStageChangeEvent += updateHonorStage);
        updateHonorStage();
    }

    private void updateHonorStage() => honorDataRoot.updateStage(chapterData is { } chapter ? chapter.maxStage + chapter.passed : 0);
}
