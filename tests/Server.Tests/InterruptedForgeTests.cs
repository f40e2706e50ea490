/*
 * Starts a forge run, restarts the game in the middle of it and answers the question whether to go
 * on, once with yes and once with no. Own reads the gold and two ability levels at each point, and
 * the test compares these snapshots: before is the player's own state, during is that of the run.
 */
namespace Server.Tests;

/// <summary>
/// A run in a forge uses its own gold and raises the levels of abilities. The player gets his own back, also if the program ends meanwhile.
/// </summary>
public sealed class InterruptedForgeTests : GameTest
{
    private const int Learned = 1001;
    private const int NotLearned = 1002;

    private static (double Gold, int Learned, int NotLearned) Own => (
        Hub.resourceShowCount(Resource.BattleGold),
        Hub.abilityDataRoot.getData(Learned)!.level,
        Hub.abilityDataRoot.getData(NotLearned)!.level);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Gold_and_levels_are_as_before_after_a_run_that_the_end_of_the_program_interrupted(bool goesOn)
    {
        LaunchAs(SamplePlayer.Mid);
        Give("battleGold", 500);
        Hub.gainAbility(Hub.abilityDataRoot.getData(Learned)!);
        var before = Own;
        var forge = Hub.getChapterObject(ChapterMode.Trial9)!;
        var entrance = (TrialWindow)TrialWindow.GetTrialWindowByDataRoot((TrialDataRoot)forge.dataRoot);
        Tap(Open(entrance).viewNode.enterBtn);
        PlayRun(() => Fight is { isTrialBattle: true, currentStage: 2, battleStatus: BattleStatus.WaveStay });
        int[] picks = [Learned, NotLearned, NotLearned];
        // One pick brings the ability he has already gained to level 2, and two picks bring the
        // other one there.
        foreach (var id in picks)
            Fight.hero.addAbility(Hub.abilityDataRoot.getData(id)!);
        Hub.saveAbility();
        var during = Own;
        Assert.Equal((2, 2), (during.Learned, during.NotLearned));
        Fight.recordParameters();

        ComeBack();
        var question = Open<SimpleAlertWindow>();
        // His own values are back before he answers. Only if he goes on do those of the run
        // return.
        Assert.Equal(before, Own);
        Tap(goesOn ? question.ConfirmButton : question.CancelButton);
        PlayRun(() => Fight is { battleStatus: BattleStatus.WaveStay });
        Assert.Equal(goesOn, Fight.isTrialBattle);
        Assert.Equal(goesOn ? during : before, Own);

        Fight.stopBattle();
        Assert.Equal(before, Own);
    }
}
