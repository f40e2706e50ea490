/*
 * Gives EducationData access to house and trial data, a refund for books, a way to unlock all
 * chapters, and closeMystery, which forwards to the nested Mysteries.
 */
namespace Game.State;

partial class EducationData
{
    public HouseConfigRoot houseConfigRoot => HouseDataHandler.Instance.configRoot;

    /// <summary>The Focus that resetting all books would return.</summary>
    public SimpleRewardListConfig getHouseResetReward() =>
        bookDataRoot.dataList.Where(static book => book.status > BookStatus.Unlock)
            .Sum(static book => book.getCostToLevel(-1)) is > 0 and var focus
            ? [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Focus, focus)]
            : [];

    public TrialDataRoot hdTrialDataRoot => Trial100DataHandler.Instance.dataRoot;

    public void saveTrial(string module) => addCacheData(module);

    public void testUnlockAllTrials()
    {
        foreach (var obj in chapterObjs.Values)
        {
            // Each object has its own dataRoot, so each is saved separately after its change.
            obj.dataRoot.unlockAllChapter();
            obj.saveChapter();
        }
    }

    public void closeMystery(MysteryData mystery) => mysteries.closeMystery(mystery);

    partial class Mysteries
    {
        public void closeMystery(MysteryData mystery)
        {
            // The mystery is closed before mysteryReachEndTimeAction receives it, and Save runs
            // last, after both steps.
            mystery.close();
            mysteryReachEndTimeAction(mystery);
            Save();
        }
    }
}
