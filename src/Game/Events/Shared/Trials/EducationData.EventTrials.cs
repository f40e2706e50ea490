namespace Game.State;

/// <summary>What the events with a trial of their own have in common.</summary>
partial class EducationData
{
    /// <summary>Counts today as one of the player's days in the event's trial. Called when he enters it.</summary>
    public void CountEventDay(IEventTrial data)
    {
        data.addDayCount();
        addCacheData(data.module);
    }

    /// <summary>Resets an event's trial: nothing is won there yet, and the best scores are gone.</summary>
    public void StartTrialFresh(TrialDataRoot root)
    {
        if (getChapterObj(root) is not { } trial)
            return;

        foreach (var level in root.dataList)
        {
            level.updateHDTrialScore(0);
            level.updateHDTrialStage(1);
        }

        resetChapter(trial, 1, passed: false);
    }

    private void BindToTrials(IEnumerable<IEventTrial> events)
    {
        foreach (var data in events)
        {
            if (getChapterObject(data.trial)?.dataRoot is TrialDataRoot root)
                data.BindTo(root);
        }
    }
}
