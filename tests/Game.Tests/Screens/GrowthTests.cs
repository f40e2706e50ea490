using Game.Core;

namespace Game.Tests.Screens;

/// <summary>The numbers of the game, played through. See `docs/balance.md`.</summary>
public sealed class GrowthTests : MainScreen
{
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
        Assert.Empty(Errors);
    }
}
