using Game.Tests.Core;

namespace Game.Tests.Battle;

public sealed class HurtTests : BattleTest
{
    private readonly Fighter hero;
    private readonly Fighter bandit;

    public HurtTests()
    {
        SetUpField();
        Fighter.Have();
        hero = Enter<Fighter>(UnitGroup.Hero);
        bandit = Enter<Fighter>();
    }

    /// <summary>A skill hits for 100. Worked out by hand; one column changes from row to row, the last has them all.</summary>
    [Theory]
    //          skill independent armour taken   critical: rate, bonus, independent bonus
    [InlineData(0.0, 0.0, 0.0, 1.0, /**/ 0, 0.0, 0.0, /**/ 100)]
    [InlineData(0.5, 0.0, 0.0, 1.0, /**/ 0, 0.0, 0.0, /**/ 150)]
    [InlineData(0.5, 0.4, 0.0, 1.0, /**/ 0, 0.0, 0.0, /**/ 210)] // 100 * 1.5 * 1.4
    [InlineData(0.5, 0.4, 0.2, 1.0, /**/ 0, 0.0, 0.0, /**/ 168)] // 210 * 0.8
    [InlineData(0.0, 0.0, 1.5, 1.0, /**/ 0, 0.0, 0.0, /**/ 0)] // armour never heals
    [InlineData(0.0, 0.0, 0.0, 0.5, /**/ 0, 0.0, 0.0, /**/ 50)]
    [InlineData(0.0, 0.0, 0.0, 1.0, /**/ 2, 0.0, 0.0, /**/ 200)]
    [InlineData(0.0, 0.0, 0.0, 1.0, /**/ 2, 0.5, 0.0, /**/ 300)] // 100 * 2 * 1.5
    [InlineData(0.0, 0.0, 0.0, 1.0, /**/ 2, 0.5, 0.1, /**/ 330)] // 300 * 1.1
    [InlineData(0.5, 0.4, 0.2, 0.5, /**/ 2, 0.5, 0.1, /**/ 277.2)] // 168 * 3.3 * 0.5
    public void What_a_hit_comes_to(
        double skill, double independent, double armour, float taken, double crit, double critBonus, double critIndependent, double loss)
    {
        Fighter.Have(
            (BattleProperty.SkillDamageRate, skill),
            (BattleProperty.IndependentSkillDamageRate, independent),
            (BattleProperty.DamageReduce, armour));
        bandit.damageRecieve = taken;
        var hit = Hit(-100, UnitHurtType.Skill);
        if (crit > 0)
            hit.addCrit(1, crit, critBonus, critIndependent);

        hit.hurt();
        Assert.Equal(1000 - loss, bandit.healthIns.currentHealth, 9);
        Assert.Equal(crit > 0, hit.critical);
    }

    [Fact]
    public void Everybody_has_his_say_in_turn()
    {
        var seen = new List<string>();
        hero.hurtStartEvent = _ => seen.Add("start");
        hero.calExtraDamageRateByHurtParametersAction = hit => hit.extraRate = 0.5;
        hero.beforeTriggerCriticalAction = hit => hit.changeBaseAttack(-50);
        hero.hurtAddCriticalAction = hit => hit.changeAttack(-100);
        hero.calRealChangeFinshByHurtParametersAction = hit => hit.changeRealByChange(0.1);
        bandit.healthIns.hurtBeforeAction = hit => hit.finalRealChangeRate = 0.5;
        bandit.hurtEvent += _ => seen.Add("hurt");
        hero.hurtUnitEvent += _ => seen.Add("struck");
        hero.hurtStopEvent = _ => seen.Add("stop");
        hero.hurtFinalStopEvent = _ => seen.Add("final stop");

        var hit = Hit(-100);
        hit.addCrit(1, 2);
        hit.hurt();
        // 100 * 1.5 + 50, twice as hard, + 100; a tenth of the raw hit on top, and half of all that
        Assert.Equal((-500, -510), (hit.originRealChange, hit.realChange));
        Assert.Equal(745, bandit.healthIns.currentHealth);
        Assert.Equal(["start", "hurt", "struck", "stop", "final stop"], seen);
    }

    [Fact]
    public void A_skill_that_fails_over_a_hit_ends_and_the_hit_lands()
    {
        ClassNames.Add<Grudge>();
        var grudge = hero.triggerSkillInterval(nameof(Grudge), "grudge")!;
        var others = 0;
        hero.hurtStartEvent += _ => others++;
        Hit(-100).hurt();
        Hit(-100).hurt();
        Assert.Equal((800, 2, true), (bandit.healthIns.currentHealth, others, grudge.stopped));
        Assert.Matches("^skill Grudge: .*never forgets", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_hit_can_be_avoided_unless_it_is_forced()
    {
        bandit.invincible = true;
        Hit(-100).hurt();
        Assert.Equal(1000, bandit.healthIns.currentHealth);
        var forced = Hit(-100);
        forced.force = true;
        forced.hurt();
        Assert.Equal(900, bandit.healthIns.currentHealth);

        bandit.invincible = false;
        bandit.healthIns.addDodgeByUnit(1);
        var dodged = Hit(-100);
        dodged.hurt();
        Assert.Equal((true, BaseEffectType.Unit, 900), (dodged.isDodging, dodged.dodgeType, bandit.healthIns.currentHealth));
        var sure = Hit(-100);
        sure.addHurtSource(UnitHurtSource.Damage);
        sure.hurt();
        Assert.Equal(800, bandit.healthIns.currentHealth);
    }

    [Fact]
    public void Healing_is_raised_like_a_hit_but_leaves_all_else_alone()
    {
        Fighter.Have((BattleProperty.SkillDamageRate, 0.5));
        Hit(-500).hurt();
        hero.hurtStartEvent = _ => Assert.Fail("nobody is hurt");
        hero.hurtUnitEvent += _ => Assert.Fail("nobody is hurt");
        bandit.hurtEvent += _ => Assert.Fail("nobody is hurt");
        bandit.healthIns.addDodgeByUnit(1);
        var healing = Hit(100, UnitHurtType.Skill);
        healing.addCrit(1, 5);
        using (new Draws()) // nothing is drawn
            healing.hurt();
        Assert.Equal((true, false, 650), (healing.isHeal, healing.critical, bandit.healthIns.currentHealth));
    }

    [Theory]
    [InlineData(0.4f, true)]
    [InlineData(0.6f, false)]
    public void A_hit_is_critical_when_the_draw_is_not_above_the_chance(float draw, bool critical)
    {
        var hit = Hit(-100);
        hit.addCrit(0.5, 2);
        using (new Draws((int)(draw * (1L << 31))))
            hit.hurt();
        Assert.Equal((critical, critical ? 800 : 900), (hit.critical, bandit.healthIns.currentHealth));
    }

    [Theory]
    [InlineData(0, 900)]
    [InlineData(1.5, 850)]
    public void A_skill_can_make_any_hit_critical_and_never_weaker(double rate, double health)
    {
        var lasting = Hit(-100, UnitHurtType.Dot);
        lasting.updateCrit(1, rate);
        lasting.hurt();
        Assert.Equal((true, health), (lasting.critical, bandit.healthIns.currentHealth));
    }

    [Fact]
    public void Kinds_and_sources_of_a_hit_can_be_told_apart()
    {
        var hit = new UnitHurtParameters([UnitHurtType.Skill, UnitHurtType.FistSkill]);
        hit.addHurtSource(UnitHurtSource.StickSkill2);
        Assert.Equal((false, true, true, false), (hit.normal, hit.skill, hit.fistSkill, hit.swordSkill));
        Assert.Equal((false, true, false, true), (hit.skill1Source, hit.skill2Source, hit.skill3Source, hit.stickSkill2Source));
        Assert.True(new UnitHurtParameters([]).normal);
        Assert.Equal(
            (0x12480, 0x24900, 0x49200), (Mask(hit => hit.skill1Source), Mask(hit => hit.skill2Source), Mask(hit => hit.skill3Source)));

        static int Mask(Func<HurtParameters, bool> holds) => Enumerable.Range(0, 29).Sum(source =>
        {
            var hit = new HurtParameters();
            hit.addHurtSource((UnitHurtSource)source);
            return holds(hit) ? 1 << source : 0;
        });
    }

    private UnitHurtParameters Hit(double change, UnitHurtType type = UnitHurtType.Normal) =>
        new(type) { sourceUnit = hero, targetUnit = bandit, change = change };

    public sealed class Grudge : SkillInterval
    {
        public override void startWithUnit(Unit unit)
        {
            base.startWithUnit(unit);
            unit.hurtStartEvent += Remember;
        }

        public override bool isDone() => false;

        public override void stop(bool dispose)
        {
            unit.hurtStartEvent -= Remember;
            base.stop(dispose);
        }

        private void Remember(UnitHurtParameters hit) => throw new InvalidOperationException("never forgets");
    }
}
