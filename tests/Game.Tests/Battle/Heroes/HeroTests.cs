/*
 * Puts the hero into a started battle without foes and checks his choices and numbers: what a tap
 * does, whom he aims at, how he dodges, charges, adds up properties, falls and loses protection.
 * The constructor sets the battle up, zeroes the properties that tests later raise, and starts the
 * fight. Tests then place foes relative to Middle, call one of the hero's methods and let time
 * pass with Play or PlayUntil before they look at his state.
 */
namespace Game.Tests.Battle;

/// <summary>The hero stands in the middle of the field; foes come when a test says so.</summary>
public sealed class HeroTests : BattleTest
{
    public HeroTests()
    {
        SetUpBattle();
        // Zeroes leave the plain base, an attack of 100 and a maximum health of 1000, on which the
        // expected sums below rest. They are set before the fight starts.
        Fighter.Have((BattleProperty.Attack, 0), (BattleProperty.AttackRate, 0), (BattleProperty.EquipmentAttack, 0), (BattleProperty.HealthRate, 0),
            (BattleProperty.SignExtraRateByAtk, 0));
        StartAndFight();
    }

    /// <summary>
    /// Read afresh each time, so it moves with him; a test that measures a distance has to store it
    /// beforehand.
    /// </summary>
    private float Middle => Hero.footCenter.X;

    [Theory]
    [InlineData(1, 1, new[] { 3f }, nameof(HeroAttack), 1)] // somebody before him
    [InlineData(1, -1, new[] { -3f }, nameof(HeroAttack), -1)] // he turns
    [InlineData(1, -1, new[] { 3f }, nameof(HeroBack), 1)] // nobody there: the tap means to get away from the one before him
    [InlineData(1, -1, new[] { 3f, -3f }, nameof(HeroAttack), -1)]
    [InlineData(1, -1, new[] { 3f, -9f }, nameof(HeroBack), 1)] // too far away to count
    [InlineData(1, -1, new float[0], nameof(HeroAttack), -1)]
    public void A_tap_means_what_the_player_wants(float looks, float tapped, float[] foes, string state, float looksThen)
    {
        Play(0.1);
        Hero.setDirection(looks);
        foreach (var x in foes)
            EnterFoe(Middle + x);
        // True also when the tap turns into a step back: the result says that the tap was taken,
        // not that he strikes.
        Assert.True(Hero.triggerAttackState(tapped));
        Play(1 / 60.0);
        Assert.Equal((state, looksThen), (Hero.currentState?.stateType, Hero.direction));
    }

    [Fact]
    public void A_step_back_takes_him_out_of_reach_at_once_and_he_can_strike_from_there()
    {
        Play(0.1);
        Hero.setDirection(1);
        var from = Middle;
        Hero.stateMachine.TryEnter(nameof(HeroBack));
        Play(2 / 60.0);
        // Two frames into the step a strike is still refused; the same call succeeds once he is
        // back in HeroHold.
        Assert.False(Hero.enterAttackState(1, auto: false));
        PlayUntil(() => Hero.currentState is HeroHold);
        // He looks towards larger X, so stepping back makes X smaller, by 4.3.
        Assert.Equal(-4.3f, Middle - from, 0.01f);
        Assert.True(Hero.enterAttackState(1, auto: false));
    }

    /// <summary>Rates are floats: as a double, a tenth is slightly more than a tenth.</summary>
    [Theory]
    [InlineData(1, 0.1f, 2)]
    [InlineData(10, 0.1f, 11)]
    [InlineData(11, 0.1f, 13)]
    [InlineData(5, 0.6f, 8)]
    public void A_part_of_a_sign_counts_as_a_whole_one_and_whole_signs_stay(int signs, float more, int left)
    {
        var foe = EnterFoe(Middle + 3);
        Hero.setPropertyValue(BattleProperty.SignExtraRateByAtk, "test", more);
        // The extra part is added and the sum rounded up: 1 + 0.1 gives 2, 11 + 1.1 gives 13,
        // while 10 + 1 stays 11 and 5 + 3 stays 8. Reckoned with widened doubles, the last two
        // would land just above a whole number and become 12 and 9.
        Hero.addSignToUnit(foe, signs, SignSource.Atk);
        Assert.Equal(left, foe.signObj!.count);
    }

    [Fact]
    public void He_goes_for_bosses_first_unless_the_player_wants_the_nearest()
    {
        var near = EnterFoe(Middle + 2);
        var boss = EnterBoss(Middle - 6);
        Assert.Same(boss, Hero.findNearestTarget());
        Assert.Same(near, Hero.findNearestTarget(IgnoreObject.DefaultNormal));
        // The sign runs against setDirection: -1 finds the foe at the larger X, whereas a
        // direction of 1 looks that way.
        Assert.Same(near, Hero.findFrontTarget(-1)); // to the right of him
        Assert.Same(boss, Hero.findFrontTarget(1));
        // A foe that cannot be found is passed over even if it is a boss, unless the search itself
        // asks to ignore that mark.
        boss.canBeFindObj.result = false;
        Assert.Same(near, Hero.findNearestTarget());
        Assert.Same(boss, Hero.findNearestTarget(new IgnoreObject(ignoreCanBeFind: true)));
    }

    [Theory]
    [InlineData(0f, 1)] // as many steps to both sides: to the side with more room
    [InlineData(-2f, -1)] // the near edge of the danger is to the left
    public void He_gets_out_of_danger_by_the_shorter_way(float shift, int side)
    {
        Play(0.1);
        // He is moved half a unit away from the expected side, which leaves more room there. With
        // a shift of 0 the danger is centred on him and that room decides; with -2 its centre lies
        // 2 to his right, so the left edge is nearer.
        Hero.footCenter -= new Vector2(side * 0.5f, 0);
        var from = Middle;
        var threat = EnterFoe(Middle - shift);
        Fight.addWarningArea(
            threat, FoeRangeType.circle, 4, UnitWarningFollowType.Position, new Vector2(Middle - shift, Hero.footCenter.Y));
        Assert.True(Fight.inWarningArea(Hero));
        Hero.setNextStateNoTargetByAI();
        // Waiting for HeroBack first makes sure that he has really set off; the HeroHold after it
        // means the step is complete and can be measured.
        PlayUntil(() => Hero.currentState is HeroBack);
        PlayUntil(() => Hero.currentState is HeroHold);
        Assert.Equal(side, MathF.Sign(Middle - from));
    }

    [Fact]
    public void He_gathers_strength_while_he_stands_and_spends_it_with_the_next_strike()
    {
        var charge = Hero.chargeObject!;
        charge.effectObj.result = true;
        // Attacking by himself would spend the charge, so he has to stand idle.
        Fight.autoAttacking = false;
        var layers = new List<int>();
        charge.changeChargeLayerAction += changed => layers.Add(changed.chargeLayer);
        Play(0.9);
        Hero.touchAttackBtn(); // it begins anew
        Play(0.9);
        // 1.8 seconds have passed without a layer, because the touch halfway restarted the count.
        // The 4 seconds that follow bring exactly three.
        Assert.Empty(layers);
        Play(4);
        Assert.Equal([1, 2, 3], layers);

        Hero.enterAttackState(1, auto: false);
        Play(1 / 60.0);
        // The charge is in use for the length of the strike; both the flag and the layers are
        // cleared once he holds again.
        Assert.True(charge.inCharge);
        PlayUntil(() => Hero.currentState is HeroHold);
        Assert.False(charge.inCharge);
        Assert.Equal(0, charge.chargeLayer);
    }

    [Fact]
    public void What_adds_to_him_counts_until_it_is_taken_away()
    {
        Hero.setPropertyValue(BattleProperty.EquipmentAttack, "sword", 50);
        Hero.setPropertyValue(BattleProperty.AttackRate, "book", 1);
        Assert.Equal(300, Hero.ins.attack); // (100 + 50) x 2
        Hero.removeProperty(BattleProperty.EquipmentAttack, "sword");
        Assert.Equal(200, Hero.ins.attack);

        Hero.ins.setCurrentHealth(400);
        Hero.setPropertyValue(BattleProperty.HealthRate, "book", 0.5);
        // Current health grows by as much as the maximum: 1000 x 1.5 adds 500, so 400 becomes 900
        // and is not scaled to 600.
        Assert.Equal((1500, 900), (Hero.ins.maxHealth, Hero.ins.currentHealth));
    }

    [Fact]
    public void When_he_falls_the_stage_is_lost_and_tried_again()
    {
        var foe = EnterFoe(Middle + 2);
        new UnitHurtParameters { sourceUnit = foe, targetUnit = Hero, change = -5000 }.hurt();
        // He is inactive at once, in the same call as the blow; the HeroDeath state only follows
        // as frames are played.
        Assert.False(Hero.active);
        PlayUntil(() => Hero.currentState is HeroDeath);
        PlayTo(BattleStatus.WaveStay);
        Assert.True(Hero.active);
        Assert.IsType<HeroHold>(Hero.currentState);
    }

    [Fact]
    public void Who_was_protected_by_a_skill_that_broke_can_be_hurt_again()
    {
        ClassNames.Add<BrokenBell>();
        Hero.triggerSkillInterval(nameof(BrokenBell), "bell");
        Assert.True(Hero.invincible);
        // The skill's stop throws, yet this call returns and the invincibility it gave is gone.
        // The error is reported instead, and ExpectError accounts for it.
        Hero.removeSkillByTag("bell");
        Assert.False(Hero.invincible);
        ExpectError("broken");
    }

    private Foe EnterBoss(float x)
    {
        // The tables must be in place before the config is read, and TestFoe registered before
        // createUnit looks it up by name.
        FoeFiles.Use("""{"1":{"class":"TestFoe","type":"boss"}}""", """{"1":{"basic":{"property":1}}}""", """{"1":{"health":10}}""");
        var config = FoeDataHandler.Instance.configRoot.getConfig(1)!;
        ClassNames.Add<TestFoe>();
        var foe = (Foe)Units.createUnit(
            UnitGroup.Foe, new() { ["ins"] = new FoeIns { foeConfig = config } }, nameof(TestFoe));
        foe.xy = new Vector2(x, 0);
        return foe;
    }

    public sealed class BrokenBell : HeroBaseSkill
    {
        public override void startWithUnit(Unit unit)
        {
            base.startWithUnit(unit);
            invincible = true;
        }

        public override void stop(bool dispose) => throw new InvalidOperationException("broken");
    }
}
