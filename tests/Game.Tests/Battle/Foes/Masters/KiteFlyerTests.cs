/*
 * Sends a foe into the air with an attack that calls copies, kills the copies and checks that he
 * lands at normal speed within a second.
 */
namespace Game.Tests.Battle;

/// <summary>The kite flyer's calls from the air.</summary>
public sealed class KiteFlyerTests : BoutTest
{
    [Theory]
    [InlineData(2450, "attack2")]
    [InlineData(2451, "attack4")]
    public void He_comes_down_as_soon_as_his_copies_are_beaten(int kind, string call)
    {
        var foe = Meet(kind);
        Assert.True(foe.enterAttackState(FoeAttackType.Normal, call));
        // The condition is never true, so this just plays 2.2 seconds, time for him to rise and
        // the copies to come.
        StepUntil(() => false, 2.2);
        Assert.Equal(UnitXYType.Air, foe.xyType);

        var copies = Foes.FindAll(each => each is Foe24AvatarFoe);
        Assert.NotEmpty(copies);
        copies.ForEach(copy => copy.hurt(-copy.healthIns.maxHealth));

        Assert.True(StepUntil(() => Doing(foe) == Game.Battle.State.Dull, 1));
        Assert.Equal((UnitXYType.Ground, 1f), (foe.xyType, foe.timeScaleRate));
    }
}
