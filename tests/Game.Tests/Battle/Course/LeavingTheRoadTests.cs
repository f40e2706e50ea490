namespace Game.Tests.Battle;

/// <summary>Whatever calls the hero away while he leaps to the next place, he must not wait there for ever.</summary>
public sealed class LeavingTheRoadTests : GameTest
{
    private const int LastStageOfThePlace = 140;

    public LeavingTheRoadTests()
    {
        EnterAs(SamplePlayer.Late);
        DevSteps.GoToStage(LastStageOfThePlace);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Fight.stageObj.baseStatus = BattleStageObjectStatus.Over;
        PlayUntil(() => Fight.hero.currentState is HeroChangeBg);
    }

    /// <summary>He waits for the name of the stage, leaps, and is away.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.5)]
    [InlineData(1)]
    public void Who_enters_a_trial_between_two_places_fights_there_and_again_on_the_road(double secondsOnTheWay)
    {
        Play(secondsOnTheWay);
        var trial = Hub.goldTrialDataRoot.dataList[0];
        Assert.True(Main.changeTrialWait(trial));
        Main.EnterTrial(trial);
        PlayUntil(() => Fight.isTrialBattle);
        AssertThatHeFights();

        Fight.stopBattleDirty();
        Open<RewardWindow>().CloseBtnEvent();
        Open<TrialWindow>().CloseBtnEvent();
        PlayUntil(() => Fight.isNormalBattle);
        AssertThatHeFights();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5)]
    [InlineData(1)]
    public void Who_comes_back_to_a_later_stage_fights_on(double secondsOnTheWay)
    {
        Play(secondsOnTheWay);
        Fight.changeStageByOffline(LastStageOfThePlace + 5);
        AssertThatHeFights();
    }

    private static void AssertThatHeFights()
    {
        var strikes = Fight.hero.normalAttackCount;
        PlayRun(() => Fight.hero.normalAttackCount > strikes);
    }
}
