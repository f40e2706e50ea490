/*
 * Plays the opening of the game in simulated time and holds its pace to ranges. One test trains
 * with the gold that is found, the other spends nothing. Both put on found equipment through an
 * event and note the minute at which a stage is first reached. The fixed random seed is set before
 * play begins, so the ranges belong to that course of luck.
 */
namespace Game.Tests.Screens;

/// <summary>The numbers of the game, played through. See `docs/battle/balance.md`.</summary>
public sealed class GrowthTests : GameTest
{
    public GrowthTests() => EnterAs(SamplePlayer.New);

    /// <summary>He wears what he finds, and spends all gold on the lower of his trainings. The first chiefs hurt him, but no more.</summary>
    [Fact]
    public void A_player_who_trains_beats_the_first_chief_within_minutes_and_meets_his_match_in_the_fourth_or_fifth()
    {
        RandomSync._randomSharedInstance = new Random(7);
        Main.mainData.addEquipmentInstanceEvent += found => Fight.hero.addEquipmentInstance(found);
        var (reached, lowestLife) = (new Dictionary<int, double>(), 1.0);
        // Ends after 35 minutes, or earlier when he has fallen more than one stage below the best
        // of this run.
        for (var second = 0; second < 35 * 60 && Main.curStage >= Hub.chapterData!.maxStageOfCurRun - 1; second++)
        {
            Fight.autoAttacking |= Fight.canAttack;
            Play(1, framesPerSecond: 30);
            Hub.upgradeTraining(Hub.trainingDataRoot.dataList.MinBy(training => training.level)!);
            // TryAdd keeps the first time, so coming back to a stage doesn't change its minute.
            reached.TryAdd(Main.curStage + 1, second / 60.0);
            // Later stages are left out, as he is expected to lose there.
            if (Main.curStage < 30)
                lowestLife = Math.Min(lowestLife, Fight.heroIns.currentHealth / Fight.heroIns.maxHealth);
        }

        Assert.InRange(lowestLife, 0.2, 0.8);
        Assert.InRange(reached[11], 3, 7);
        Assert.InRange(reached.Keys.Max(), 40, 50);
        Assert.InRange(reached[40], 12, 25);
    }

    [Fact]
    public void Left_alone_he_passes_the_first_chief_but_not_the_second()
    {
        RandomSync._randomSharedInstance = new Random(7);
        Main.mainData.addEquipmentInstanceEvent += found => Fight.hero.addEquipmentInstance(found);
        var reached = new Dictionary<int, double>();
        for (var second = 0; second < 12 * 60; second++)
        {
            Fight.autoAttacking |= Fight.canAttack;
            Play(1);
            reached.TryAdd(Main.curStage + 1, second / 60.0);
        }

        Assert.Equal(20, reached.Keys.Max());
        Assert.InRange(reached[10], 3.5, 6);
    }
}
