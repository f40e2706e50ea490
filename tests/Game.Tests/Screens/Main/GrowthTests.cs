namespace Game.Tests.Screens;

/// <summary>The numbers of the game, played through. See `docs/balance.md`.</summary>
public sealed class GrowthTests : GameTest
{
    public GrowthTests() => EnterAs(SamplePlayer.New);

    /// <summary>He wears what he finds, and after each stage trains once.</summary>
    [Fact]
    public void A_new_player_beats_the_first_chief_within_minutes()
    {
        RandomSync._randomSharedInstance = new Random(7);
        Main.mainData.addEquipmentInstanceEvent += found => Fight.hero.addEquipmentInstance(found);
        var minutes = 0.0;
        for (var stage = 0; stage < 10 && minutes < 10; minutes += 1 / 60.0)
        {
            Fight.autoAttacking = Fight.canAttack;
            Play(1);
            if (Main.curStage == stage)
                continue;

            stage = Main.curStage;
            Fight.hero.healthIns.attackObj.setBase("training", 6 * stage);
            Fight.hero.healthIns.healthObj.changeMaxByBaseValue("training", 45 * stage);
        }

        Assert.InRange(minutes, 4, 7);
    }

    [Fact]
    public void Left_alone_he_passes_the_second_chief_but_not_the_third_within_sixteen_minutes()
    {
        RandomSync._randomSharedInstance = new Random(7);
        Main.mainData.addEquipmentInstanceEvent += found => Fight.hero.addEquipmentInstance(found);
        var reached = new Dictionary<int, double>();
        for (var second = 0; second < 16 * 60; second++)
        {
            Fight.autoAttacking |= Fight.canAttack;
            Play(1);
            reached.TryAdd(Main.curStage + 1, second / 60.0);
        }

        Assert.InRange(reached.Keys.Max(), 21, 30);
        Assert.InRange(reached[10], 4, 6);
        Assert.InRange(reached[20], 9, 13.5);
    }
}
