/*
 * Checks sparks, pushes, stuns, protection after reviving, bonuses and staff waves on a hero whose
 * own state machine is paused, so that he does nothing unasked. Tests trigger an effect directly
 * and let a measured time pass, often just short of a limit and then just past it. Spark and
 * TestBonus serve several of them: the first makes one wound effect, the second stands in as a
 * skill that can be created by its class name.
 */
namespace Game.Tests.Battle;

/// <summary>Short effects on fighters, and the bonuses of a run.</summary>
public sealed class FighterEffectTests : BattleTest
{
    public FighterEffectTests()
    {
        SetUpBattle();
        StartAndFight();
        Hero.stateMachine.paused = true;
    }

    [Fact]
    public void Each_spark_looks_different_but_a_launch_always_the_same()
    {
        var foe = EnterFoe();
        UnitHurtType[] hits = [UnitHurtType.Normal, UnitHurtType.Normal, UnitHurtType.Hitfly, UnitHurtType.Normal, UnitHurtType.Normal];
        // Normal hits go round impact1, impact2 and impact3 and begin again. The launch in the
        // middle has impact2 and does not move the round on, so the next normal hit gets impact3.
        Assert.Equal(["impact1", "impact2", "impact2", "impact3", "impact1"], hits.Select(type => Spark(Hero, foe, type).effectAni).ToList());
        Play(1);
        Assert.Null(foe.skillManager.getSkillByTag("test"));
    }

    [Fact]
    public void His_wound_has_another_spark_than_his_hit()
    {
        var foe = EnterFoe();
        Assert.NotEqual(Spark(Hero, foe).effectKey, Spark(foe, Hero).effectKey);
    }

    [Fact]
    public void A_push_takes_a_foe_as_far_as_it_is_meant_to()
    {
        var foe = EnterFoe();
        var before = foe.node.x;
        foe.triggerRepulseSkill(1.5f);
        Play(0.5);
        Assert.Equal(before + 1.5f, foe.node.x, 3);
    }

    [Fact]
    public void Who_was_stunned_has_a_moment_of_peace()
    {
        // A stun is a state of his, so his state machine has to run for this test.
        Hero.stateMachine.paused = false;
        // The condition itself tries to stun him, frame after frame, until he can be stunned.
        PlayUntil(() => Hero.enterStunState(1));
        Play(0.5);
        Assert.True(Hero.isStun);
        Play(1);
        Assert.False(Hero.isStun);
        // The stun of 1 second ended about half a second ago and a new one is refused; 0.6 seconds
        // later, about 1.1 after the end, it is accepted.
        Assert.False(Hero.enterStunState(1));
        Play(0.6);
        Assert.True(Hero.enterStunState(1));
    }

    [Fact]
    public void Nothing_hurts_him_in_the_first_two_seconds_after_he_rose()
    {
        Hero.triggerReviveSkill();
        Play(1.9);
        var health = Hero.ins.currentHealth;
        Hit();
        Assert.Equal(health, Hero.ins.currentHealth);
        // This brings the time since the revival to 2.1 seconds, just past the protection.
        Play(0.2);
        Hit();
        Assert.Equal(health - 1, Hero.ins.currentHealth);

        void Hit() => new UnitHurtParameters { sourceUnit = EnterFoe(), targetUnit = Hero, change = -1 }.hurt();
    }

    [Fact]
    public void A_bonus_works_once_and_goes_with_its_skill()
    {
        ClassNames.Add<TestBonus>();
        var config = new BuffConfig();
        config.initialize(JsonParse.DeserializeObject("""
            {"id":7,"className":"TestBonus","rate":0.25,"aRate":0.1,"desc":"[rate] [arate]","tag1":"sword","tag2":"blade","tag4":"stick"}
            """));
        var data = new BuffData();
        data.reloadByConfig(config);
        // Tags are read in order up to the first gap: tag3 is missing, so tag4 is left out.
        Assert.Equal(["sword", "blade"], config.tagList);
        // Placeholders are matched without regard to case, as [arate] finds aRate. Both rates turn
        // into percentages, but only [rate] is coloured.
        Assert.Equal("[color=#FF6600]25%[/color] 10%", data.desc);

        var bonus = Hero.addBuff(data);
        // Adding the same data again returns the bonus that is already there.
        Assert.Same(bonus, Hero.addBuff(data));
        var skill = Assert.IsType<TestBonus>(Hero.skillManager.getSkillByTag("BuffSkill7"));
        Assert.Same(bonus, skill.currentConfig!["ins"]);
        Hero.ins.removeBuff(data);
        Assert.Null(Hero.skillManager.getSkillByTag("BuffSkill7"));
    }

    [Fact]
    public void A_staff_sends_its_wave_at_the_nearest_or_straight_ahead()
    {
        ClassNames.Add<TestBonus>();
        var skill = (TestBonus)Hero.triggerSkillInterval(nameof(TestBonus), "test")!;
        Hero.scaleX = -1;
        var config = new BulletConfig { ClassName = "FGBullet", Speed = 5 };
        skill.createStickBulletByNearestTarget(config);
        var foe = EnterFoe();
        foe.footCenter = Hero.footCenter + new Vector2(0, 4);
        skill.createStickBulletByNearestTarget(config);
        var ways = Units.heroBullets.Select(static wave => ((Bullet)wave).instanceData.locus!.radian);
        // Without a foe the wave follows his scaleX of -1, straight to the left; with one it turns
        // a quarter towards it. Only the size of the angle is compared, as the sign depends on the
        // direction of turning.
        Assert.Equal([MathF.PI, MathF.PI / 2], ways.Select(MathF.Abs));
    }

    public sealed class TestBonus : HeroBaseSkill
    {
        /// <summary>
        /// Swaps the requested config for a plain Bullet one, so the test looks at the wave's
        /// direction without needing FGBullet.
        /// </summary>
        public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1) =>
            base.createBulletInstance(new BulletConfig { ClassName = "Bullet" }, pos, damageRate);
    }

    private UnitHurtSkill Spark(HealthUnit from, HealthUnit on, UnitHurtType type = UnitHurtType.Normal)
    {
        var skill = (UnitHurtSkill)on.triggerSkillInterval(nameof(UnitHurtSkill), "test", parameters: new()
        {
            ["parameters"] = new UnitHurtParameters(type) { sourceUnit = from, targetUnit = on },
        })!;
        Play(0.3); // of many hits at once, only the first has a spark
        return skill;
    }
}
