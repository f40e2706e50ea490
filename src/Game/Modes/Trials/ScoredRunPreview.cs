/*
 * Plays scored runs far enough to show their windows with chosen scores. Begin ends whatever run
 * is going on and starts a new one, and the steps after it read that run from
 * Main.battleObject.stageObj. The order of steps therefore matters: Chips works only while the
 * chip run is on, and ArenaResult only while the arena run is. Both result helpers work on the
 * live run, so they also change the sample player's state.
 */
namespace Game.Modes;

/// <summary>Runs for a score, for the mid player: a chip trial from its picks to its results, the arena's results, and the pedlar of the forge.</summary>
public sealed class ScoredRunPreview : PlayerPreview
{
    public ScoredRunPreview() : base(SamplePlayer.Mid, "2027-02-09T09:00")
    {
        Step("a run for chips", () => Begin(Trial18DataHandler.Instance.dataRoot.curTrialData!));
        Expect("it offers buffs", () => UIRoot.Instance.TopWindow is TrialBuffChooseWindow { Touchable: true });
        Step("the first of three", static () => { });
        Open("what he has learned", () =>
        {
            // Takes every buff on offer instead of one, so that the window has several to show.
            Chips.chapterBuffData.getSelectBuff().ForEach(Chips.addBuff);
            return new TrialBuffInfoWindow();
        });
        Open("the third level, and a new best", () =>
        {
            // Each round asks for one point more than the next stage needs: with 40 points and a
            // threshold of 100 it collects 61, which makes 101. The loop ends only when the stage
            // reaches 3.
            while (Chips.currentTrialStage < 3)
                Chips.collectTrialScore(Chips.nextStageScore + 1 - Chips.currentTrialScore);
            return ChipResult();
        });
        Open("the same again, with no ticket left", () =>
        {
            // Spends the whole stock, whatever its size.
            Hub.costEnergy(Energy.ChipTrial, Hub.totalEnergy(Energy.ChipTrial));
            return ChipResult();
        });
        Step("a run in the arena", () =>
        {
            // The period must be set on the board before setNextPeriod reads it. The deadline lies
            // a quarter of a period ahead, so the arena is still open.
            var board = Hub.rankData.curr;
            (board.pttId, board.pttPeriod, board.pttDeadline) = (2, 2, NTPManager.Instance.time + PTTConst.PttPeriod / 4);
            Hub.pttDataRoot.setNextPeriod(Hub.rankData);
            Begin(Hub.pvpTrialDataRoot!.curTrialData!);
        });
        Open("a run that scored nothing", () => ArenaResult(0));
        Open("a new tier", () => ArenaResult(7400));
        Step("a run in the forge", () => Begin(Hub.getChapterObject(ChapterMode.Trial9)!.currentChapterData!));
        Open("its pedlar", static () => new TrialAbilityStoreWindow(null));
        Step("the end", End);
        Open("the loadouts for chips", () => new TrialSuitChooseWindow(
            TrialPreview.StageOf(Hub.getChapterObject(ChapterMode.Trial18)!), static () => { }, static () => { }));
    }

    /// <summary>
    /// The cast throws if another kind of run, or none, is on.
    /// </summary>
    private static ChipTrialStageObject Chips => (ChipTrialStageObject)Main.battleObject.stageObj;

    private static void Begin(ISimpleChapterData level)
    {
        End();
        Main.startBattleGame(level, Main.battleObject.createStageObject(level), null);
    }

    /// <summary>Also forgets the run: the next start would ask whether he goes on with it.</summary>
    private static void End()
    {
        PopupManager.Instance.HideAllWindow();
        Main.battleObject.stopRecord();
        Main.battleObject.stopBattle();
    }

    private static ChipTrialResultWindow ChipResult()
    {
        // Comes before getReward, so the reward is worked out from the state that this call
        // leaves.
        Chips.afterClaimReward(passed: true);
        return new ChipTrialResultWindow(Chips.getReward(passed: true), static () => { }) { stageObj = Chips, passed = true };
    }

    private static TrialResultWindow ArenaResult(double points)
    {
        var run = (PvpTrialStageObject)Main.battleObject.stageObj;
        var saved = new RecordData();
        // The points get into the run by way of its own record: it is saved, the score in it is
        // overwritten, and the run loads it again. checkSuccess and getReward then judge the run
        // by that score.
        run.saveRecord(saved);
        saved.cacheData.setDouble("currentPvpScore", points);
        run.loadByRecord(saved);
        var passed = run.checkSuccess();
        var reward = run.getReward(passed);
        // Booked after success and reward are worked out, so that those two still see the player's
        // score from before this run.
        Hub.addPvpScore(points, Hub.pvpTrialDataRoot!);
        return new TrialResultWindow(reward, run.currentChapterIndex, static () => { }) { stageObj = run, passed = passed };
    }
}
