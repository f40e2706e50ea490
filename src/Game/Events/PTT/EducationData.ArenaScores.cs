namespace Game.State;

/// <summary>Changes to the scores and tiers in the trials of the arena's themes.</summary>
partial class EducationData
{
    public void updatePvpScoreByForce(double score, TrialDataRoot dataRoot)
    {
        dataRoot.updatePvpScoreByForce(score);
        Save(dataRoot);
    }

    /// <summary>Ends the period: clears the score and lowers the player by one tier.</summary>
    public void clearPvp(TrialDataRoot dataRoot)
    {
        dataRoot.clearPvp();
        Save(dataRoot);
    }

    /// <summary>Gives up interrupted fights of an ended period: they can't go on under the next theme.</summary>
    private void DropArenaRecordsOfEndedPeriod()
    {
        if (NTPManager.Instance.time <= rankData.curr.deadline)
            return;

        var fights = recordDataRoot.dataList.Where(
            static record => record.chapterMode is >= ChapterMode.Trial14 and <= ChapterMode.Trial17);
        foreach (var record in fights.ToList())
            GiveUpRecord(record);
    }
}
