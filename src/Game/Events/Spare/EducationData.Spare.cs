/*
 * Adds resets, test helpers and short cuts to the central player data. The methods that change
 * data also save it, so callers need no save of their own. The short cuts look up an event by a
 * fixed id on every access and give null while its data root is missing.
 */
namespace Game.State;

partial class EducationData
{
    /// <summary>Sets score and tier back to the lowest in every theme.</summary>
    public void clearAllPvp()
    {
        // OfType drops the nulls, so themes without a trial or without its data are passed over.
        foreach (var arena in pttDataRoot.dataList.Select(static theme => theme.trialObj?.dataRoot).OfType<TrialDataRoot>())
        {
            arena.clearAllPvp();
            Save(arena);
        }

        // Runs once after the loop, because rankData is kept apart from the arenas' own data.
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
        // The same name chooses the data to advance and the data to save, so other modules keep
        // their state.
        wybzDataRoots[eduModule].setNextWYBZ();
        saveWYBZ(eduModule);
    }

    public void saveChestHD() => addCacheData(EduModule.ChestHD);

    public void viewAllCircleHDRewardData(CircleHDData data) => data.ViewCircle();

    public HDData? hdData4 => hdDataRoot?.getData(4);

    public HDData? hdData5 => hdDataRoot?.getData(5);

    public HDData? hdData11 => hdDataRoot?.getData(11);

    public HDData? hdData17 => hdDataRoot?.getData(17);

    public WeekHDData? weekHDData1 => weekHDDataRoot?.getData(1);

    public WeekHDData? weekHDData2 => weekHDDataRoot?.getData(2);
}
