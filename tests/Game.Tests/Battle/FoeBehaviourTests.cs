/*
 * Lets foes of chosen kinds into a running fight and checks the roles they pass through, where
 * they stand and what becomes of their health. The constructor loads the records, starts the fight
 * and pauses the hero's state machine; Enter then creates a foe and writes its roles to the shared
 * list, which some tests compare. Play and PlayUntil move the fight on, and each test ends by
 * checking that no errors were gathered.
 */
using Engine.Assets;
using System.Numerics;
using Game.Battle;
using Game.Battle.Bullets;
using Game.Battle.Foes;
using Game.Data;
using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>The game's own foes, with their figures and numbers, against a hero who only stands there.</summary>
public sealed class FoeBehaviourTests : BattleCourse
{
    private readonly List<string> states = [];

    public FoeBehaviourTests()
    {
        foreach (var handler in new IConfigHandler[]
                 {
                     BattlePropertyDataHandler.Instance, BulletDataHandler.Instance, FoeCategoryDataHandler.Instance,
                     FoePropertyDataHandler.Instance, FoeDataHandler.Instance,
                 })
        {
            // Set before LoadConfig, so that the records are there when the fight starts and Enter
            // looks up a kind.
            handler.loadAsync = false;
            handler.LoadConfig();
        }

        StartAndFight();
        Hero.stateMachine.paused = true;
        Hero.node.size = new(1.2f, 3);
        Hero.startPath();
    }

    [Theory]
    [InlineData(100)] // hits once
    [InlineData(300)] // a wide chop
    [InlineData(400)] // comes out of nowhere
    [InlineData(600)] // an uneven series
    [InlineData(1400)]
    public void It_comes_up_warns_strikes_and_rests(int kind)
    {
        var foe = Enter(kind, -6);
        var warned = false;
        var health = Hero.healthIns.currentHealth;
        // The warning is gathered at each check, because it may be gone again by the time the blow
        // lands and ends the wait.
        PlayUntil(() =>
        {
            warned |= Fight.warningAreaObjs.Count > 0;
            return Hero.healthIns.currentHealth < health;
        });
        Assert.True(warned);
        // Waiting through the rest until the next move completes one round, so the whole list can
        // be compared, with "move" at both ends of the strike.
        PlayUntil(() => foe.currentState!.sourceStateType == Role.Dull);
        PlayUntil(() => foe.currentState!.sourceStateType == Role.Move);
        Assert.Equal(["prepare", "move", "attack", "dull", "move"], states);
        Assert.False(foe.isHidden);
        Assert.Equal((1, 0), (foe.timeScaleRate, foe.disableHitFlyCount));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Archers_keep_away()
    {
        // Both start outside the band checked below, 2 being nearer than 3.5 and 9 farther than
        // 8.5, so one has to back off and the other to come closer.
        var near = Enter(200, -2);
        var far = Enter(200, 9);
        PlayUntil(() => near.currentState!.sourceStateType == Role.Attack);
        Play(0.1);
        var shots = Units.activeUnits(UnitGroup.FoeBullet).Select(shot => ((Bullet)shot).instanceData!.pos.X - Hero.footCenter.X);
        // Measured from the hero's feet, the first two shots lie half a metre to either side of
        // him.
        Assert.Equal([-0.5f, 0.5f], shots.Take(2));
        Play(8);
        Assert.All([near, far], archer => Assert.InRange(MathF.Abs(archer.footCenter.X - Hero.footCenter.X), 3.5f, 8.5f));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Toads_leap_at_the_hero()
    {
        var toad = Enter(900, -6);
        PlayUntil(() => toad.currentState!.sourceStateType == Role.Attack);
        var start = toad.footCenter.X;
        PlayUntil(() => toad.currentState!.sourceStateType == Role.Dull);
        // The foe comes from the left, so a leap towards the hero raises X. With the hero 6 away
        // at first, 3 to 12 allows a short leap as well as one past him.
        Assert.InRange(toad.footCenter.X - start, 3, 12);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(100, 0.2)] // on its way in
    [InlineData(100, 2)]
    [InlineData(400, 3.2)]
    [InlineData(900, 3)]
    public void Whoever_is_killed_dies_once_and_is_gone(int kind, double after)
    {
        var foe = Enter(kind, -3);
        var deaths = 0;
        Fight.enemyDeadEvent += (_, _) => deaths++;
        Play(after);
        foe.hurt(-foe.healthIns.currentHealth);
        PlayUntil(() => !foe.enable);
        // The last role must still be "death" once the foe is disabled: any later change, even to
        // no state, would have added another entry.
        Assert.Equal(("death", 1), (states[^1], deaths));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Who_has_won_leaves()
    {
        var foe = Enter(100, -3);
        Play(1.5);
        foe.enterLeaveState();
        PlayUntil(() => !foe.enable);
        Assert.Equal("leave", states[^1]);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_shield_takes_the_hits_until_it_breaks()
    {
        var foe = Enter(1400, -6);
        Play(1.5);
        var health = foe.healthIns.currentHealth;
        Assert.Equal(FoeShieldType.Count, foe.ins.shieldType);
        // Half the shield's value leaves health untouched. The next blow breaks the shield, and
        // what it has left over must not reach health either; the blow of 1 after that does.
        foe.hurt(-foe.ins.shield / 2);
        Assert.Equal(health, foe.healthIns.currentHealth);
        foe.hurt(-foe.ins.shield);
        Assert.Equal((FoeShieldType.None, health), (foe.ins.shieldType, foe.healthIns.currentHealth));
        foe.hurt(-1);
        Assert.True(foe.healthIns.currentHealth < health);
        Assert.Empty(Errors);
    }

    /// <summary>
    /// A negative distance puts the foe to the left of the hero. The first role is added by hand
    /// because the foe already has a state when it is returned, before the event has a listener; a
    /// change to no state is kept as an empty string.
    /// </summary>
    private Foe Enter(int kind, float fromHero)
    {
        var foe = (Foe)Units.createFoe(new FoeIns
        {
            foeConfig = FoeDataHandler.Instance.configRoot.getConfig(kind)!,
            preparePos = Hero.footCenter + new Vector2(fromHero, 0),
        });
        states.Add(foe.currentState!.sourceStateType);
        foe.stateMachine.changeStateEvent += state => states.Add(state?.sourceStateType ?? "");
        return foe;
    }
}
