/*
 * Brings the mid player to the points at which the scored trials have something to show, then
 * opens their windows. The steps build on each other: the mystery step switches the tab and shows
 * the mysteries before its windows open, and the second arena window relies on the period that the
 * first one has set.
 */
namespace Game.Modes;

/// <summary>The arena, a chip trial and a mystery for the mid player: their cards, entrances and explanations.</summary>
public sealed class ScoredTrialPreview : PlayerPreview
{
    public ScoredTrialPreview() : base(SamplePlayer.Mid, "2027-02-09T09:00")
    {
        Step("a mystery has opened", () =>
        {
            Hub.addTrialEnterCount("trial1", 12, 99);
            Main.uiNode.eduTab = EduTab.Trial;
            Main.uiNode.showMysteries();
        });
        Open("its announcement", () => new TrialMysteryWindow(Mystery, static () => { }));
        Open("its entrance", () => new TrialWindow(Mystery));
        Open("all that mysteries give", () => new TrialMysteryInfoWindow());
        Open("a chip trial", () =>
        {
            var level = Trial18DataHandler.Instance.dataRoot.curTrialData!;
            // Gives stage 6 and a score a fifth above what getTrialNextStageScore returns for 5: a
            // threshold of 1000 would give 1200.
            Hub.addTrialStage(6, level);
            Hub.addTrialScore(level.config.getTrialNextStageScore(5) * 1.2, level);
            return new ChipTrialWindow(level.dataRoot);
        });
        Open("the arena", () =>
        {
            var board = Hub.rankData.curr;
            (board.pttId, board.pttPeriod, board.pttDeadline) = (2, 2, NTPManager.Instance.time + PTTConst.PttPeriod / 4);
            Hub.pttDataRoot.setNextPeriod(Hub.rankData);
            Hub.addPvpScore(7400, Hub.pvpTrialDataRoot!);
            return new PvpTrialWindow(Hub.pvpTrialDataRoot!);
        });
        Open("the arena after a promotion", () =>
        {
            // Higher than the 7400 points of the step before, so that the player's tier can rise
            // between the two windows.
            Hub.addPvpScore(10080, Hub.pvpTrialDataRoot!);
            return new PvpTrialWindow(Hub.pvpTrialDataRoot!);
        });
        Open("its rules", () => new PvpInfoWindow(static () => { }));
        Open("its tiers", () => new PvpTrialRewardInfoWindow());
    }

    private static TrialDataRoot Mystery => Trial11DataHandler.Instance.dataRoot;
}
