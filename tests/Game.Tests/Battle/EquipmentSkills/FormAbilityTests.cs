/*
 * Checks ritual, stance, plot and dragon on the weapons that bring them. Prove compares a fight
 * with and without an ability, while the other tests enter the range with a weapon, let time pass
 * with Spar and read a property or a flag of the hero. Changing to weapon 1200 is the way to see
 * that a form ends with its weapon. Automatic attacks are turned off where they would disturb
 * standing still or charging.
 */
namespace Game.Tests.Battle;

/// <summary>The four abilities that change the hero, with their shipped rows.</summary>
public sealed class FormAbilityTests : WeaponRange
{
    private static double Dodge => Hero.getProperty(BattleProperty.Dodge);

    [Fact]
    public void The_ritual_drains_half_of_his_health_and_his_attack_grows()
    {
        // Overwritten by each run, so the check at the end sees the health of the last one.
        var share = 0.0;
        Prove(3500, "EquipmentAbility320", () =>
        {
            Hero.invincibleCount++;
            var ability = Hero.skillManager.getAllSkills(all: true).OfType<EquipmentAbility320>()
                .FirstOrDefault(it => !it.stopped);
            // A run without the ability finds none, and both wave calls are skipped. With it, the
            // start comes before the stay, as in a wave.
            ability?.BattleObject_waveStartEvent();
            ability?.BattleObject_waveStayEvent();
            Spar(2);
            Fire(1);
            share = Hero.healthIns.healthObj.floatProgress;
        }, seconds: 0, measure: () => Hero.getProperty(BattleProperty.IndependentAttackRate));

        Assert.InRange(share, 0.45, 0.55);
    }

    [Theory]
    [InlineData(1.5f, false)]
    [InlineData(2.5f, true)]
    public void The_stance_needs_two_layers_of_charge(float standing, bool stance)
    {
        // 1.5 s of standing is too short for the second layer and 2.5 s is enough, so the limit
        // lies between the two.
        EnterRange(4401);
        Charge(standing);
        Assert.Equal(stance, Hero.isJinGang);

        Wear(1200);
        Spar(3);
        Assert.False(Hero.isJinGang);
    }

    [Fact]
    public void Hits_in_the_stance_throw_sticks() => Prove(4401, "EquipmentAbility440104", () =>
    {
        Hero.invincibleCount++;
        Charge(3.5f);
        Fight.autoAttacking = true;
    });

    [Fact]
    public void The_plot_gives_dodge_only_while_he_stands_on_it()
    {
        EnterRange(4402);
        Fight.autoAttacking = false;
        Spar(2);
        // Measured beyond the plot's edge; 4.5 right of the middle is inside and must give 0.25
        // more.
        var outside = StandAt(5.7f);
        Assert.False(Hero.isInBaGua);
        Assert.Equal(outside + 0.25, StandAt(4.5f), 3);
        Assert.True(Hero.isInBaGua);

        Wear(1200);
        Spar(5);
        Assert.False(Hero.isInBaGua);
    }

    [Fact]
    public void The_dragon_wakes_for_six_seconds_after_ten()
    {
        EnterRange(4403);
        Fight.autoAttacking = false;
        // Taking the weapon off and putting it on again starts the ten seconds at a known moment.
        // Asleep is then read at 9.5 s, awake at 11.5 s, and at 17.5 s the six seconds are over.
        Wear(1200);
        Spar(5);
        Wear(4403);
        Spar(9.5f);
        var asleep = Dodge;
        Spar(2);
        Assert.Equal(asleep + 0.3, Dodge, 3);
        Spar(6);
        Assert.Equal(asleep, Dodge, 3);
    }

    [Theory]
    [InlineData(4402)]
    [InlineData(4403)]
    public void Dodges_throw_sticks_at_the_attacker(int item) => Prove(item, $"EquipmentAbility{item}04", static () =>
    {
        // A dodge of 1 leaves nothing to luck, so the eight blows are eight occasions for a stick.
        Hero.setPropertyValue(BattleProperty.Dodge, "test", 1);
        for (var blow = 0; blow < 8; blow++)
            new UnitHurtParameters(UnitHurtType.Normal) { sourceUnit = Hero.findNearestTarget(), targetUnit = Hero, change = -1 }
                .hurt();
    }, seconds: 2);

    private void Charge(float seconds)
    {
        Fight.autoAttacking = false;
        // Goes in steps of 0.01 s until he holds, so that the given seconds count from the start
        // of the charge and not from the call.
        while (Hero.currentState is not HeroHold)
            Spar(0.01f);
        Spar(seconds);
        Hero.chargeObject!.prepareEndCharge();
        Hero.chargeObject.endCharge(false);
    }

    /// <returns>His dodge, so far right of the field's middle.</returns>
    private double StandAt(float x)
    {
        Hero.footCenter = Fight.edge.moveRect.Center + new Vector2(x, 0);
        // Gives the ability a moment to notice where he stands before his dodge is read.
        Spar(0.15f);
        return Dodge;
    }
}
