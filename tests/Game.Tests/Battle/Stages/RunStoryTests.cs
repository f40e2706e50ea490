using System.Text.RegularExpressions;

namespace Game.Tests.Battle;

/// <summary>What the player reads and whom he meets in a run by each kind of rules, and on a few stages of the road.</summary>
public sealed partial class RunStoryTests : GameTest
{
    private const int LongestRun = 100;

    private readonly List<string> story = [];
    private readonly HashSet<string> told = [];
    private BattleStageObject? watched;

    [Theory]
    [InlineData(ChapterMode.Trial1, 1)] // as many boxes as possible
    [InlineData(ChapterMode.Trial1, 2)] // none may escape
    [InlineData(ChapterMode.Trial3, 1)]
    [InlineData(ChapterMode.Trial3, 2)] // with books
    [InlineData(ChapterMode.Trial4, 1)]
    [InlineData(ChapterMode.Trial5, 1)]
    [InlineData(ChapterMode.Trial9, 1)]
    [InlineData(ChapterMode.Trial10, 1)]
    [InlineData(ChapterMode.Trial18, 1)]
    [InlineData(ChapterMode.Trial25, 1)]
    [InlineData(ChapterMode.Trial100, 1)]
    [InlineData(ChapterMode.Trial200, 1)]
    [InlineData(ChapterMode.Trial201, 1)]
    public void A_run_is_told_as_it_was(ChapterMode mode, int level)
    {
        EnterAs(SamplePlayer.Mid);
        var trial = ((TrialDataRoot)Hub.getChapterObject(mode)!.dataRoot).getData(level)!;
        Assert.True(Main.changeTrialWait(trial, hadChooseSuit: true));
        Main.EnterTrial(trial);
        var steps = 0;
        PlayRun(() => ++steps > 2 * LongestRun || Fight is { isNormalBattle: true, battleStatus: BattleStatus.WaveStay } && steps > 20, Look);
        Compare($"{mode} {level}");
    }

    private void Compare(string heading)
    {
        var ledger = new Ledger("Game.Tests/Battle/Stages/runs.txt");
        ledger.Note(heading, story);
        ledger.Compare(isAll: false);
    }

    private void Look()
    {
        if (Fight.stageObj != watched && Fight.stageObj is { } stage)
        {
            watched = stage;
            stage.createFoeEvent += foe => Tell($"comes: {foe.ins.foeConfig.id} in stage {stage.currentStage + 1}");
        }

        Read(Main.uiNode.stageInfoNode);
        Read(Main.battleUINode);
        if (Top is { } window)
            Read(window);
    }

    private void Read(UIComponent view)
    {
        if (!view.IsInView)
            return;

        foreach (var line in Reading.Of(view))
            Tell(line);
    }

    private void Tell(string line)
    {
        if (told.Add(Numbers().Replace(line, "#")))
            story.Add(line);
    }

    [GeneratedRegex(@"[\d.]+")]
    private static partial Regex Numbers();
}
