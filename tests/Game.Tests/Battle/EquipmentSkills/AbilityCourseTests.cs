/*
 * Follows single abilities through their course: charging, draining, lending a sword, changing
 * shape, and being taken off halfway. A test begins a fight with a weapon by its id, calms it,
 * then moves time with Play or PlayUntil and reads the hero's state. Where waiting for a wave
 * would take too long or be uncertain, it calls the ability's wave events directly. Wear and
 * removeSkillByTag stand for losing the weapon or the skill, after which the traces on the hero
 * must be gone.
 */
namespace Game.Tests.Battle;

/// <summary>Abilities that go through phases, and what they leave when they are stopped in the middle.</summary>
public sealed class AbilityCourseTests : AbilityBench
{
    [Fact]
    public void A_wound_that_always_repeats_ends_after_twenty_links()
    {
        Begin(3600);
        Calm();
        var row = Running<EquipmentAbility316>().ability.config;
        var rate = typeof(EquipmentTraitConfig).GetProperty(nameof(row.rate))!;
        var shipped = row.rate;
        // A rate of 1 makes the wound repeat whenever it may, so only the limit on links can end
        // it.
        rate.SetValue(row, 1f);
        Provoke("tick tick");
        // Puts the shipped rate back, as the row belongs to the configuration and not to this
        // fight.
        rate.SetValue(row, shipped);
        // Each of the two ticks is one hit and 20 repeats: 2 * 21 = 42.
        Assert.Equal(2 * 21, Hits);
    }

    [Fact]
    public void Strikes_from_the_drawn_circle_leave_more_signs()
    {
        Begin(2202);
        Calm();
        Provoke("attack");
        var outside = Signs;
        Provoke("fire2");
        // The circle needs time to appear after the skill, and a strike before that would count as
        // one from outside.
        PlayUntil(static () => Hero.heroSignObj!.count > 0);
        var before = Signs;
        Provoke("attack");
        Assert.True(Signs - before > outside, $"{outside} signs outside, {Signs - before} inside");
    }

    [Theory]
    [InlineData(-3, false)]
    [InlineData(3, false)]
    [InlineData(-0.8f, true)]
    public void The_stick_after_a_dodge_flies_towards_the_attacker_or_else_the_nearest_foe(float side, bool attackerIsGone)
    {
        Begin(4206);
        Calm();
        Target.xy = Hero.xy + new Vector2(side, 0);
        // Stays 0 if no stick is shot, which fails the check below.
        var across = 0f;
        Hero.createFgBulletAction += shot => across = MathF.Cos(shot.locus!.startRadian);
        var blow = new UnitHurtParameters { sourceUnit = attackerIsGone ? null : Target, targetUnit = Hero };
        Hero.triggerDodge(blow, new DodgeData());
        // The cosine is near -1 for a flight to the left and near 1 to the right. Times the sign
        // of the side it must be positive: -0.95 * -1 = 0.95 passes.
        Assert.True(across * Math.Sign(side) > 0.8f);
    }

    [Fact]
    public void Hits_taken_are_counted_up_to_the_limit_and_spent_at_once()
    {
        Begin(1309);
        Calm();
        // Without this skill, the extra damage measured below comes from the counted hits alone.
        Hero.removeSkillByTag("EquipmentAbility107");
        Provoke("hurt*");
        // The query is lazy: the two strikes happen when the assertion reads them, in order. The
        // first spends the whole count, so the second finds none. The ratio is what goes beyond
        // the plain attack, in units of the base attack.
        var ratios = Enumerable.Range(0, 2).Select(_ => Strike(UnitHurtType.Skill, UnitHurtSource.FistSkill1))
            .Select(static hit => Math.Round((hit.realChange - hit.realAttack) / hit.realBaseAttack, 3));
        Assert.Equal([2, 0], ratios); // five times 40 %
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.7, 0.1)]
    [InlineData(0.6, 0.1)]
    [InlineData(0.1, 0.5)]
    public void Attack_follows_the_tier_of_health(double health, double bonus)
    {
        Begin(2403);
        Calm();
        Provoke("full wait");
        // Taken at full health with the ability already running, so the difference below is the
        // tier's bonus alone.
        var atFull = Hero.getProperty(BattleProperty.AttackRate);
        SetHealth(health);
        Play(0.15f);
        Assert.Equal(bonus, Hero.getProperty(BattleProperty.AttackRate) - atFull, 3);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_ritual_drains_health_once_and_leaves_nothing_on_the_hero(bool takenOff)
    {
        Begin(1200);
        Calm();
        Wear(1305);
        Play(0.1f);
        // Counted after the weapon is on, so the one more child seen later belongs to the ritual.
        var children = Hero.heroNode.childrenCount;
        var ritual = Running<EquipmentAbility130504>();
        SetHealth(1);
        ritual.BattleObject_waveStayEvent();
        Play(0.3f);
        // After 0.3 s the drain is under way but has not reached its end near 0.6.
        Assert.InRange(Hero.healthIns.healthObj.floatProgress, 0.61, 0.99);
        Assert.Equal(children + 1, Hero.heroNode.childrenCount);

        if (takenOff)
            Hero.removeSkillByTag(ritual.tag);
        else
            Hero.touchAttackBtn();
        Assert.Equal(children, Hero.heroNode.childrenCount);
        // Taking the ability off stops the drain where it is, above 0.601; the attack button
        // completes it, down to about 0.6.
        Assert.Equal(takenOff, Hero.healthIns.healthObj.floatProgress > 0.601);
        Assert.Equal(SacrificeStatus.Played, takenOff ? Hero.equipmentAbility320AnimeStatus : ritual.animeStatus);
    }

    [Fact]
    public void A_lent_sword_comes_back_within_its_wave_and_goes_with_it()
    {
        Begin(2401);
        Calm();
        var lent = Hero.otherWeaponInstance!;
        Assert.Equal((3, WeaponCategory.Sword), (lent.config.quality.id, lent.config.weaponType));
        Wear(2200);
        Play(3);
        // Three seconds with another weapon take the lent skills away, but the same sword must
        // come back later in the wave.
        Assert.Empty(LentTags());

        Wear(2401);
        Play(0.1f);
        Assert.Same(lent, Hero.otherWeaponInstance);
        Assert.Equal(lent.abilitys.Select(static ability => $"Ability219Other{ability.id}"), LentTags());

        var lender = Running<EquipmentAbility219>();
        // With nothing left to lend, the wave event must clear both the sword and its skills.
        lender.equipmentDatas.Clear();
        lender.BattleObject_waveStayEvent();
        Assert.Null(Hero.otherWeaponInstance);
        Assert.Empty(LentTags());

        // Stopped skills may still be listed, so they are left out.
        static IEnumerable<string> LentTags() => Hero.skillManager.getAllSkills(all: true).Where(static skill => !skill.stopped)
            .Select(static skill => skill.tag).Where(static tag => tag.StartsWith("Ability219Other", StringComparison.Ordinal));
    }

    [Fact]
    public void The_bright_form_goes_with_its_sword()
    {
        Begin(2503);
        Calm();
        PlayUntil(() => Hero.liangYiType == LiangYiType.Yang);
        Assert.Equal("hero32", Hero.heroNode.saName);
        Hero.removeSkillByTag("EquipmentAbility218");
        Assert.NotEqual("hero32", Hero.heroNode.saName);
    }

    [Fact]
    public void The_stance_outlasts_a_full_charge_by_its_time()
    {
        Begin(2404);
        Calm();
        PlayUntil(() => Hero.chargeObject!.chargeLayer == 3);
        Provoke("fight");
        // The stance must still hold 7.5 s after the fight begins and be over one second later, so
        // its end lies between 7.5 and 8.5 s.
        Play(7.5f);
        Assert.True(Hero.isJinGang);
        Assert.All(["sword_sweep", "bell_whirl"], static figure => // without this animation the cuts hurt nobody
            Assert.True(SkeletonAnimation_Init.getSkeletonAnimation(figure)!.hasAnimation("skill2")));
        Assert.Equal(0.7, Hero.getProperty(BattleProperty.MinDodge), 3);
        Play(1);
        Assert.False(Hero.isJinGang);
        Assert.Equal(0, Hero.getProperty(BattleProperty.MinDodge));
    }
}
