/*
 * Starts and stops the chapter objects and offers lookups, saving, reward claims and resets on
 * them. startChapter builds the objects first, then subscribes addCacheData to each, so that
 * saveChapter on an object passes its module name there. Changes go to the data root first and are
 * saved afterwards. For an unknown mode, lookups give null and changes do nothing; the auto-attack
 * methods also log an error.
 */
namespace Game.State;

/// <summary>The player's progress in the main chapter and in the trials.</summary>
partial class EducationData
{
    private const double GoldPerStage = 300, BattleGoldPerStage = 50;

    /// <summary>The main chapter. Previews and tests can replace it.</summary>
    public ChapterData? chapterData
    {
        // An assigned value wins. Otherwise this is chapter 1 of the main root, or null while
        // chapterObj is null, as after stopChapter.
        get => field ?? chapterObj?.dataRoot.getChapterData(1) as ChapterData;
        set;
    }

    public SimpleChapterObject? getChapterObject(ChapterMode chapterMode) => chapterObjs.GetValueOrDefault(chapterMode);

    public SimpleChapterObject? getChapterObj(ISimpleChapterDataRoot dataRoot) =>
        chapterObjs.Values.FirstOrDefault(obj => obj.dataRoot == dataRoot);

    public SimpleChapterObject? getChapterObj(string module) => chapterObjs.Values.FirstOrDefault(obj => obj.mode == module);

    public void saveChapterAction(ChapterMode chapterMode) => getChapterObject(chapterMode)?.saveChapter();

    public bool getNeedAutoAttack(ChapterMode chapterMode) => FindChapterObject(chapterMode)?.dataRoot.needAutoAttack ?? false;

    public void setNeedAutoAttack(ChapterMode chapterMode, bool value)
    {
        // Setting the value it already has returns early, which avoids a needless save.
        if (FindChapterObject(chapterMode) is not { } obj || obj.dataRoot.needAutoAttack == value)
            return;

        obj.dataRoot.setNeedAutoAttack(value);
        obj.saveChapter();
    }

    public void claimChapterFirstReward(ISimpleChapterData chapterData)
    {
        if (getChapterObject(chapterData.chapterMode) is not { } obj)
            return;

        obj.dataRoot.claimFirstReward(chapterData.id);
        obj.saveChapter();
    }

    public void resetChapter(SimpleChapterObject obj, int chapter, bool passed)
    {
        obj.dataRoot.reset(chapter, passed);
        obj.saveChapter();
    }

    /// <summary>The gold for winning a stage, without the player's bonuses. It is the same for every stage.</summary>
    public double getGoldRewardByStage(int stageIndex) => GoldPerStage;

    /// <summary>What each stage gives of <see cref="Resource.BattleGold"/>.</summary>
    public double getBattleGoldRewardByStage(int stageIndex) => BattleGoldPerStage;

    private void startChapter()
    {
        MakeChapterObjects();
        MakeTrialModules();
        Scope.Defer(stopChapter);
        foreach (var (chapterMode, obj) in chapterObjs)
        {
            obj.saveChapterAction += addCacheData;
            obj.dataRoot.setChapterMode(chapterMode);
        }

        Scope.Listen(pttDataRoot, it => it.updatePTTDataEvent += reloadPttData);
        if (chapterData is not { } main)
            return;

        Scope.Listen(main, it => it.maxStageChangeEvent += onMaxStageChange);
        // reUnlock is called only while stages remain below the limit, and the chapter is saved
        // only if it returns true.
        if (main.maxStage < main.stageLimit && main.reUnlock()) // an update has added stages
            chapterObj!.saveChapter();
    }

    private void stopChapter()
    {
        // Setting null makes the setter unsubscribe onUnlock. This must precede Clear, which would
        // leave no objects to go through.
        foreach (var obj in chapterObjs.Values)
            obj.unlockData = null;
        chapterObjs.Clear();
        chapterObj = null;
    }

    private void onMaxStageChange()
    {
        const int KnowsTheGame = 15;
        const int PlaysForLong = 200;
        const int VanityForStages = 18;
        // Compares for equality, so each setting is changed on reaching exactly 15 or 200 and not
        // again at higher stages. The vanity call below runs on every change.
        if (chapterData?.maxStage == KnowsTheGame)
            setAutoPauseSetting(false);
        else if (chapterData?.maxStage == PlaysForLong)
            setPowerSavingSetting(true);
        unlockAllVanityHalfCost(VanityForStages);
    }

    private SimpleChapterObject? FindChapterObject(ChapterMode chapterMode)
    {
        var obj = getChapterObject(chapterMode);
        if (obj == null)
            Log.Error($"不存在的chapterMode:{(int)chapterMode}");
        return obj;
    }
}
