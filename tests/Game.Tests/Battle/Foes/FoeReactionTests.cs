using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>How foes react to hits.</summary>
public sealed class FoeReactionTests : BattleTest
{
    private readonly List<string> states = [];

    public FoeReactionTests()
    {
        SetUpBattle();
        foreach (var handler in new IConfigHandler[]
                 {
                     BattlePropertyDataHandler.Instance, BulletDataHandler.Instance, FoeCategoryDataHandler.Instance,
                     FoePropertyDataHandler.Instance, FoeDataHandler.Instance,
                 })
        {
            handler.loadAsync = false;
            handler.LoadConfig();
        }

        StartAndFight();
        Hero.stateMachine.paused = true;
    }

    [Fact]
    public void Thrown_into_the_air_it_falls_lies_and_gets_up()
    {
        var foe = Enter(100);
        var ground = foe.footCenter;
        Throw(foe);
        var highest = 0f;
        PlayUntil(() =>
        {
            highest = Math.Max(highest, foe.footCenter.Y - ground.Y);
            return foe.isDaodi;
        });
        Assert.InRange(highest, 3.5f, 5);
        Assert.Equal((ground.Y, UnitXYType.Ground), (foe.footCenter.Y, foe.xyType));
        Assert.InRange(MathF.Abs(foe.footCenter.X - ground.X), 0.5f, 6);

        PlayUntil(() => foe.currentState!.sourceStateType == Role.Move);
        Assert.Equal((0, 0, false, false), (foe.disableHitFlyCount, foe.disableMoveCount, foe.isAir, foe.isHidden));
        Assert.True(foe.canBeFindObj && foe.canBeAttackByNormalObj);
    }

    [Fact]
    public void Only_while_it_falls_could_a_strike_launch_it_again()
    {
        var foe = Enter(100);
        Throw(foe);
        foe.canNextHitflyAgain = true;
        PlayUntil(() => foe.canBeAgainHitflyObj);
        Assert.True(foe is { isDaodi: false, speedDownObj.enable: true });
        PlayUntil(() => foe.isDaodi);
        Assert.False(foe.canBeAgainHitflyObj);
    }

    [Theory]
    [InlineData(0.3)] // in the air
    [InlineData(1.6)] // on the ground
    [InlineData(3)]
    public void Killed_wherever_a_blow_has_brought_it_it_is_gone_soon(double after)
    {
        var foe = Enter(100);
        Throw(foe);
        Play(after);
        foe.hurt(-foe.healthIns.currentHealth);
        PlayUntil(() => !foe.enable);
        Assert.Contains("death", states);
    }

    [Theory]
    [InlineData(-1)] // towards the player
    [InlineData(1)] // into the distance
    public void Knocked_off_the_field_it_dies(int height)
    {
        var foe = Enter(100);
        foe.footCenter = foe.footCenter with { Y = height };
        Assert.True(foe.enterHitoutState());
        PlayUntil(() => !foe.enable);
        Assert.Equal(["hitOut", "death"], states);
    }

    [Fact]
    public void Stunned_it_stands_for_that_time()
    {
        var foe = Enter(100);
        Assert.True(foe.enterStunState(2));
        Play(1.9);
        Assert.Equal((true, "stun"), (foe.isStun, states[^1]));
        Play(0.3);
        Assert.Equal((false, "move"), (foe.isStun, states[^1]));
    }

    [Fact]
    public void What_its_state_forbids_ends_with_it()
    {
        var foe = Enter(100);
        var walk = (FoeBaseState)foe.currentState!;
        walk.canBeAttack = walk.canBeAttackByNormal = walk.canBeFind = walk.canBeHitfly = walk.canConvert = false;
        Assert.Equal((false, false, false, 1, false), Allowed());
        Assert.True(foe.enterStunState(2));
        Play(0.1);
        Assert.Equal((true, true, true, 0, true), Allowed());

        (bool, bool, bool, int, bool) Allowed() =>
            (foe.canBeAttackObj, foe.canBeAttackByNormalObj, foe.canBeFindObj, foe.disableHitFlyCount, foe.canConvertObj);
    }

    [Fact]
    public void Held_in_place_it_stays_there()
    {
        var foe = Enter(100);
        Assert.True(foe.enterLockState(1));
        var place = foe.footCenter;
        Play(0.9);
        Assert.Equal((true, true), (foe.isLock, Vector2.Distance(place, foe.footCenter) < 0.1f));
        Play(0.3);
        Assert.Equal((false, 0), (foe.isLock, foe.disableMoveCount));
    }

    [Fact]
    public void After_some_flights_it_can_not_be_thrown_for_a_while()
    {
        var foe = Enter(100);
        foe.ins.foeConfig.basic.property.initialize(
            new() { ["ignoreHitFly"] = true, ["ignoreHitFlyCount"] = 2, ["ignoreHitFlyDelay"] = 3 });
        foe.stopHitFly();
        foe.startHitFly();
        foe.triggerHitFly();
        Assert.False(foe.disableHitFly);
        foe.triggerHitFly();
        foe.invincibleCount++;
        Assert.Equal(2, foe.disableHitFlyCount);
        foe.updateHitFly(3.1f);
        Assert.True(foe.disableHitFly);
        foe.invincibleCount--;
        Assert.False(foe.disableHitFly);
    }

    private Foe Enter(int kind)
    {
        var ins = new FoeIns { foeConfig = FoeDataHandler.Instance.configRoot.getConfig(kind)!, preparePos = Hero.footCenter + new Vector2(6, 0) };
        var foe = (Foe)Units.createFoe(ins);
        PlayUntil(() => foe.currentState?.sourceStateType == Role.Move);
        foe.stateMachine.changeStateEvent += state => states.Add(state?.sourceStateType ?? "");
        return foe;
    }

    private static void Throw(Foe foe)
    {
        var blow = new BuffEffectConfig();
        blow.initialize(JsonParse.DeserializeObject("""{"buffTime":[2,1.5,1],"speed":[[3,0]],"deltaSpeed":[[0.5,0]],"effectTime":0.5}"""));
        Assert.True(foe.enterHitFlyState(clearAgainCount: true));
        foe.addNegative(blow);
    }
}
