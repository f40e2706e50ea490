/*
 * Checks that the type of rules in a trial's configuration decides which stage object runs it and
 * which window shows its result. Each row starts a trial from MakeTrial, ends it in the middle of
 * the fight, answers the window and expects the main chapter to be back.
 */
namespace Game.Tests.Battle;

public sealed class TrialResultTests : BattleTest
{
    public TrialResultTests() => SetUpBattle();

    [Theory]
    [InlineData("chipTrial", ChapterMode.Trial18, typeof(ChipTrialStageObject), "ChipTrialResultWindow")]
    [InlineData("hd", ChapterMode.Trial100, typeof(HDTrialStageObject), "HDTrialResultWindow")]
    [InlineData("weekHD", ChapterMode.Trial201, typeof(WeekHDRuleStageObject), "RewardWindow")]
    [InlineData("pvp", ChapterMode.Trial10, typeof(PvpTrialStageObject), "TrialResultWindow")]
    [InlineData("normal", ChapterMode.Trial3, typeof(TrialStageObject), "RewardWindow")]
    public void Each_trial_has_its_rules_and_its_result(string rules, ChapterMode mode, Type stage, string window)
    {
        EmptyTables.Load(RankDataHandler.Instance, "{}");
        Fight.startBattle(MakeTrial(rules, mode), null, null);
        // The exact type is compared, so a derived stage object wouldn't pass for the plain one.
        Assert.Equal(stage, Fight.stageObj.GetType());
        PlayTo(BattleStatus.WaveStay);
        Fight.checkChapterOver();
        Play(0.1);
        Assert.Equal((BattleStatus.StopAnime, window), (Fight.battleStatus, PopupManager.Instance.GetTopWindow()!.GetType().Name));
        // The 5 is the gold from the configuration in MakeTrial.
        if (PopupManager.Instance.GetTopWindow() is RewardWindow shown)
            Assert.Equal(("trialWin", 5), (shown.bgType, shown.reward[0].baseCount));
        if (PopupManager.Instance.GetTopWindow() is not RewardWindow)
            Play(4); // until the panels of the result are there
        Answer();
        Assert.Same(Chapter, Fight.chapterData); // the main line goes on
    }

    private static TrialData MakeTrial(string rules, ChapterMode mode)
    {
        var root = new TrialConfigRoot();
        // With three dollar signs, three braces enclose a value and fewer are plain text. The
        // spaces between closing braces keep three from meeting, which wouldn't compile.
        root.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>($$$"""
            {"config":{"1":{"trialType":"{{{rules}}}","reward":{"gold":5},"stage":[{"id":1}] }},"wave":{"1":{} }}
            """));
        var trials = new TrialDataRoot();
        trials.reloadData(null, root);
        // The mode is set once the configuration is loaded, and the current trial is read after
        // both.
        trials.setChapterMode(mode);
        return trials.curTrialData!;
    }
}
