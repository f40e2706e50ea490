namespace Game.Tests.Battle;

/// <summary>Masters whose fight has a trick to it.</summary>
public sealed class TrickMasterTests : BoutTest
{
    [Theory]
    [InlineData(0, 0.56)]
    [InlineData(1, 0.53)]
    public void Each_living_copy_heals_the_scribe_and_a_killed_one_does_not(int killed, double share)
    {
        var scribe = Meet(750);
        Assert.True(
            StepUntil(() => scribe.avatarFoes.Count == 2 && scribe.avatarFoes.Array.All(copy => copy.currentState is Foe7Attack3), 20));
        scribe.healthIns.setCurrentHealth(scribe.healthIns.maxHealth / 2);
        foreach (var copy in scribe.avatarFoes.Array.Take(killed).ToList())
            copy.hurt(-copy.healthIns.maxHealth);

        Assert.True(StepUntil(() => scribe.currentState is Foe7Attack4, 30));
        Assert.True(StepUntil(() => scribe.currentState is not Foe7Attack4, 5));
        Assert.Equal(share, scribe.healthIns.currentHealth / scribe.healthIns.maxHealth, 3);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_drinker_throws_bowls_and_gets_drunk_unless_blows_spill_his_drink(bool disturbed)
    {
        var drinker = Meet(7050);
        Assert.True(StepUntil(() => drinker.currentState is Foe70Attack2, 20));
        var (drink, threw) = ((Foe70Attack2)drinker.currentState!, false);
        Assert.True(StepUntil(() =>
        {
            if (disturbed && Time.FrameCount % 30 == 0)
                new UnitHurtParameters { sourceUnit = Hero, targetUnit = drinker, change = -1 }.hurt();
            threw |= Units.activeUnits(UnitGroup.FoeBullet).OfType<Foe70Bullet>().Any();
            return drink.status == FoeAttackStatus.Prepare;
        }, 5));
        Assert.Equal((true, !disturbed), (threw, drink.IsDrunk));
    }

    [Fact]
    public void The_jugglers_plates_hurt_as_their_row_says()
    {
        var juggler = Meet(3450);
        Bullet? plate = null;
        Assert.True(StepUntil(() => (plate = Units.activeUnits(UnitGroup.FoeBullet).OfType<Bullet>().FirstOrDefault()) != null, 20));
        Assert.Equal(0.4, plate!.attack / juggler.ins.attack, 3);
    }

    [Fact]
    public void The_thiefs_copies_dash_in_turn_and_become_one_again()
    {
        var thief = Meet(7851);
        List<int> turns = [];
        Assert.True(StepUntil(() =>
        {
            turns.AddRange(Foes.Where(foe => foe.currentState is Foe78Attack2 { status: FoeAttackStatus.Stay })
                .Select(foe => foe.ins.foeIndex).Except(turns).ToList());
            return turns.Count == 3;
        }, 30), string.Join(", ", Foes.Select(foe => $"{foe.foeConfig.id} {foe.currentState?.stateType}")));
        Assert.Equal([0, 1, 2], turns);
        Assert.True(StepUntil(() => thief is { currentState: Foe78Attack, visible: true } && Foes.Count == 1, 10));
    }
}
