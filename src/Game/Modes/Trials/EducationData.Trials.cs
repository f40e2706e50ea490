namespace Game.State;

/// <summary>Entering and leaving trials, and their saved results.</summary>
partial class EducationData
{
    /// <summary>The reminder of each weekday, with the id by which it is cancelled.</summary>
    public static readonly Dictionary<DayOfWeek, (int id, string message)> TrialNotificationDict = new()
    {
        [DayOfWeek.Monday] = (2, LocalizableDefineKey.LocalNotificationContentTrial5),
        [DayOfWeek.Tuesday] = (3, LocalizableDefineKey.LocalNotificationContentTrial6),
        [DayOfWeek.Wednesday] = (4, LocalizableDefineKey.LocalNotificationContentTrial7),
        [DayOfWeek.Thursday] = (5, LocalizableDefineKey.LocalNotificationContentTrial8),
        [DayOfWeek.Friday] = (6, LocalizableDefineKey.LocalNotificationContentTrial9),
        [DayOfWeek.Saturday] = (7, LocalizableDefineKey.LocalNotificationContentAllTrial),
        [DayOfWeek.Sunday] = (8, LocalizableDefineKey.LocalNotificationContentAllTrial),
    };

    /// <summary>Also raised for a sweep.</summary>
    public event Action<TrialDataRoot>? enterTrialEvent;

    /// <summary>Gets the energy that the run has cost.</summary>
    public event Action<TrialDataRoot, int>? exitTrialEvent;

    /// <summary>The last trial that the player has left.</summary>
    public SimpleChapterObject? prevTrialObj { get; private set; }

    /// <param name="level">From 0.</param>
    public void enterTrial(TrialDataRoot root, int level)
    {
        // The first run takes over the main line's automatic attack: the hero must not stand idle while the player looks for the switch.
        if (root.enterCount == 0)
            root.setNeedAutoAttack(getNeedAutoAttack(ChapterMode.Normal));
        root.lastEnterLevel = level;
        root.enterCount++;
        Save(root);
        enterTrialEvent?.Invoke(root);

        // Tasks count tickets: a level that was not won yet costs one, even if the switch is set to two.
        var times = root.dataList.ElementAtOrDefault(level)?.rewardTime ?? root.rewardTime;
        for (var i = 0; i < times; i++)
            CountEntry(root.trialKey);
    }

    public bool canSweepTrial(TrialDataRoot root, TrialData trialData) =>
        !EnvUtils.IsPreview() && trialData.IsRepeat
        && root.config.sweepUnlockStage is var from and not -1 && chapterData?.maxStage >= from;

    public void sweepTrial(TrialDataRoot root, int level) => enterTrial(root, level);

    public void exitTrial(TrialDataRoot root, int energy)
    {
        prevTrialObj = getChapterObj(root);
        exitTrialEvent?.Invoke(root, energy);
    }

    /// <summary>Only marks it; the caller gives the reward.</summary>
    public void claimTrialFirstReward(TrialData trial) => Change(trial, trial.claimFirstReward);

    public void viewTrial(TrialData trial)
    {
        if (trial.view())
            Save(trial.dataRoot);
    }

    public void viewTrial(TrialDataRoot root)
    {
        if (root.view())
            Save(root);
    }

    public void setTrialNew(TrialDataRoot root)
    {
        if (root.setNew())
            Save(root);
    }

    public void setTrialRewardTime(TrialDataRoot root, int value)
    {
        root.setRewardTime(value);
        Save(root);
    }

    public void addTrialAdsStackCount(TrialDataRoot root)
    {
        root.currentAdsStackCount++;
        Save(root);
    }

    public void addTrialGemStackCount(TrialDataRoot root)
    {
        root.currentGemStackCount++;
        Save(root);
    }

    public void addPvpScore(double score, TrialDataRoot root)
    {
        root.updatePvpScore(score);
        Save(root);
        statPVPFS();
    }

    // These four replace the previous value.
    public void addTrialScore(double score, TrialData trial) => Change(trial, () => trial.updateTrialScore(score));

    public void addTrialStage(int stage, TrialData trial) => Change(trial, () => trial.updateTrialStage(stage));

    public void addHDTrialScore(double score, TrialData trial) => Change(trial, () => trial.updateHDTrialScore(score));

    public void addHDTrialStage(int stage, TrialData trial) => Change(trial, () => trial.updateHDTrialStage(stage));

    public List<int> getSectIdByBattle(TrialData trialData, int count)
    {
        var sects = trialData.getSectIdByBattle(count);
        Save(trialData.dataRoot);
        return sects;
    }

    /// <summary>After <see cref="startChapter"/>.</summary>
    private void startTrial()
    {
        registerTrialMessage();
        prevTrialObj = null;
        foreach (var trial in trialModuleObject2.trialList)
            trial.dataRoot.checkUnlockLastChapter(); // an update may have added levels
        PayInterruptedTrials();
    }

    private static void registerTrialMessage()
    {
        foreach (var (id, _) in TrialNotificationDict.Values)
            NotificationManager.Instance.CancelNotification(id);
    }

    private void CountEntry(string trialKey)
    {
        if (trialKey == TrialKey.Pvp)
        {
            statPVP();
            statDTPVP(new TaskParameters { cnt2 = 1 });
        }
        else if (TrialKey.IsChipTrial(trialKey))
        {
            statSPFB();
        }
        else
        {
            statFB();
        }
    }

    private void Change(TrialData trial, Action change)
    {
        change();
        Save(trial.dataRoot);
    }

    private void Save(TrialDataRoot root) => getChapterObj(root)?.saveChapter();
}
