namespace Game.State;

partial class EducationData
{
    /// <summary>Sets score and tier back to the lowest in every theme.</summary>
    public void clearAllPvp()
    {
        foreach (var arena in pttDataRoot.dataList.Select(static theme => theme.trialObj?.dataRoot).OfType<TrialDataRoot>())
        {
            arena.clearAllPvp();
            Save(arena);
        }

        rankSet(rankData, 1, null, "", force: true);
    }

    /// <summary>For developers: draws the next bosses and other offers.</summary>
    public void testRefreshWeekHD()
    {
        weekHDData3?.testRefreshStage(this);
        weekHDData3?.testRefreshStore();
        saveWeekHD();
    }

    public void testResetWYBZ(string eduModule)
    {
        wybzDataRoots[eduModule].setNextWYBZ();
        saveWYBZ(eduModule);
    }
}
