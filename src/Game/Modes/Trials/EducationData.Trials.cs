namespace Game.State;

/// <summary>Entering and leaving trials.</summary>
// TODO: trials
partial class EducationData
{
    /// <summary>The reminder of each day, and the id by which it is cancelled.</summary>
    public static readonly Dictionary<DayOfWeek, (int id, string message)> TrialNotificationDict = new()
    {
        [DayOfWeek.Monday] = (2, "剑之试炼已经开放，不来看一看吗？"),
        [DayOfWeek.Tuesday] = (3, "刀之试炼已经开放，不来看一看吗？"),
        [DayOfWeek.Wednesday] = (4, "棍之试炼已经开放，不来看一看吗？"),
        [DayOfWeek.Thursday] = (5, "拳之试炼已经开放，不来看一看吗？"),
        [DayOfWeek.Friday] = (6, "玄铁试炼已经开放，不来看一看吗？"),
        [DayOfWeek.Saturday] = (7, "刀剑棍拳以及玄铁试炼一起开放了，快来大展身手吧！"),
        [DayOfWeek.Sunday] = (8, "刀剑棍拳以及玄铁试炼一起开放了，快来大展身手吧！"),
    };

    /// <summary>The kind of trial that the player left last.</summary>
    public string prevTrialMode { get; private set; } = "";

    public void enterTrial(TrialDataRoot root, int level) { }

    public void exitTrial(TrialDataRoot root, int energy) { }

    public void claimTrialFirstReward(TrialData trial) { }

    /// <summary>It has just opened, and he has not looked at it yet.</summary>
    public void setTrialNew(TrialDataRoot root) { }

    /// <summary>A hidden trial that the player just found.</summary>
    public TrialDataRoot? getNewMysteryTrial(string module) => null;

    // TODO: trials - these two mark the trial's module for saving
    public void addTrialAdsStackCount(TrialDataRoot root) => root.currentAdsStackCount++;

    public void addTrialGemStackCount(TrialDataRoot root) => root.currentGemStackCount++;
}
