/*
 * Lets foes in at a chosen distance from the hero, where a negative place is to his left, and
 * plays until an awaited state, hit or bubble appears. Most tests use kinds from the game's
 * configs; one writes its own through FoeFiles. States holds the names of the states passed
 * through, so a test can check the whole course of a fight afterwards. Many waits build on the one
 * before, so their order matters.
 */
using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>The game's own foes, with their figures and numbers, against a hero who stands still.</summary>
public sealed class FoeBehaviourTests : BattleTest
{
    private const int TreasureBox = 800;

    public FoeBehaviourTests() => SetUpFoeFight();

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
        PlayUntil(() =>
        {
            // A mark may be gone when the blow lands, so it is looked for in every frame while
            // waiting and not once at the end.
            warned |= Fight.warningAreaObjs.Count > 0;
            return Hero.healthIns.currentHealth < health;
        });
        Assert.True(warned);
        // The rest has to be awaited before the next move; otherwise the list of states below
        // could be read before it is complete.
        PlayUntil(() => foe.currentState!.sourceStateType == Role.Dull);
        PlayUntil(() => foe.currentState!.sourceStateType == Role.Move);
        Assert.Equal(["prepare", "move", "attack", "dull", "move"], States);
        Assert.False(foe.isHidden);
        Assert.Equal((1, 0), (foe.timeScaleRate, foe.disableHitFlyCount));
    }

    [Fact]
    public void Those_who_wait_step_out_of_each_other_and_keep_their_eyes_on_the_hero()
    {
        const string Waits = """
            {"basic": {"property": 1}, "prepare": {}, "attack": {}, "dull": {},
             "move": {"range": 4, "speed": 3, "disableAttack": true, "disableAway": true, "cooldown": [[1]]} }
            """;
        // Kind 1 is put together from four texts: its body, its states, its numbers, and the
        // category that plays its move with FoeRelativeMove. Its move forbids attacks, so both
        // foes keep waiting.
        FoeFiles.Use(
            """{"1": {"category": 1, "character": 9, "size": [1.9, 1.6]} }""", $$"""{"1": {{Waits}} }""",
            """{"1": {"health": 1000, "attack": 1}}""", """{"1": {"state": {"move": "FoeRelativeMove"} } }""");
        var (one, other) = (Enter(1, -2), Enter(1, -2));
        Play(3);
        Assert.True((one.footCenter - other.footCenter).Length() > 1.6f);

        // One unit to the left of the leftmost foe, so that both must look left wherever they have
        // drifted.
        Hero.footCenter = Hero.footCenter with { X = Math.Min(one.footCenter.X, other.footCenter.X) - 1 };
        Play(0.5);
        Assert.Equal((false, false), (one.isFaceRight, other.isFaceRight));
    }

    [Fact]
    public void A_chief_loses_his_name_as_he_falls()
    {
        var chief = Raider(body: "\"character\": 1, \"displayName\": \"剁三山\"");
        var name = chief.foeNode.nameLabel!;
        Assert.True(name.Visible);
        Strike(chief, 1, share: 2);
        // So short a time shows that the name goes as the death begins, and not when the body is
        // removed.
        Play(0.05);
        Assert.Equal((Role.Death, false), (Doing(chief), name.Visible));
    }

    [Fact]
    public void Archers_keep_away()
    {
        var near = Enter(200, -2);
        var far = Enter(200, 9);
        PlayUntil(() => near.currentState!.sourceStateType == Role.Attack);
        Play(0.1);
        // The query runs only when the next assertion reads it, which is before the eight seconds
        // are played. Places are relative to the hero, so the first two shots stand half a unit to
        // each side of him.
        var shots = Units.activeUnits(UnitGroup.FoeBullet).Select(shot => ((Bullet)shot).instanceData!.pos.X - Hero.footCenter.X);
        Assert.Equal([-0.5f, 0.5f], shots.Take(2));
        Play(8);
        // One bound is for each archer: the near one starts at 2 and must back off to 3.5, the far
        // one starts at 9 and must come within 8.5.
        Assert.All([near, far], archer => Assert.InRange(MathF.Abs(archer.footCenter.X - Hero.footCenter.X), 3.5f, 8.5f));
    }

    [Fact]
    public void Toads_leap_at_the_hero()
    {
        var toad = Enter(900, -6);
        PlayUntil(() => toad.currentState!.sourceStateType == Role.Attack);
        var start = toad.footCenter.X;
        PlayUntil(() => toad.currentState!.sourceStateType == Role.Dull);
        // From 6 to his left, a leap of 12 would end just as far to his right; less than 3 would
        // hardly be a leap at him.
        Assert.InRange(toad.footCenter.X - start, 3, 12);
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
        // Counted and not merely flagged, so that a death announced twice fails the test.
        Fight.enemyDeadEvent += (_, _) => deaths++;
        Play(after);
        foe.hurt(-foe.healthIns.currentHealth);
        PlayUntil(() => !foe.enable);
        Assert.Equal(("death", 1), (States[^1], deaths));
    }

    [Fact]
    public void Who_has_won_leaves()
    {
        var foe = Enter(100, -3);
        Play(1.5);
        foe.enterLeaveState();
        PlayUntil(() => !foe.enable);
        Assert.Equal("leave", States[^1]);
    }

    [Fact]
    public void A_shield_takes_the_hits_until_it_breaks()
    {
        var foe = Enter(1400, -6);
        Play(1.5);
        var health = foe.healthIns.currentHealth;
        Assert.Equal(FoeShieldType.Count, foe.ins.shieldType);
        foe.hurt(-foe.ins.shield / 2);
        Assert.Equal(health, foe.healthIns.currentHealth);
        foe.hurt(-1e30); // by a hero who is far beyond this stage
        // The blow that breaks the shield is swallowed whole: nothing of the surplus reaches the
        // health. Only the next blow does.
        Assert.Equal((FoeShieldType.None, health), (foe.ins.shieldType, foe.healthIns.currentHealth));
        foe.hurt(-1);
        Assert.True(foe.healthIns.currentHealth < health);

        health = foe.healthIns.currentHealth;
        // The type alone must not protect: with 0 points left, even a blow of 1 has to go through
        // to the health.
        foe.ins.changeShieldByType(0, FoeShieldType.Count);
        foe.hurt(-1);
        Assert.True(foe.healthIns.currentHealth < health, "an empty shield took the hit");
    }

    [Fact]
    public void Every_class_that_a_category_names_is_there()
    {
        foreach (var kind in FoeDataHandler.Instance.configRoot.configList)
        {
            var foe = Enter(kind.id, -6);
            var category = FoeCategoryDataHandler.Instance.configRoot.Config[kind.basic.category];
            // Compares the names in the category with the classes of the states the foe really
            // has, so a misspelt or missing class is listed by name.
            Assert.Empty(category.State.Values.Except(foe.stateMachine.states.Select(state => state.GetType().Name)));
        }
    }

    [Theory]
    [InlineData(2100, 100, 2)]
    [InlineData(2150, 2101, 2)]
    public void Lanterns_call_for_help_once(int kind, int helper, int helpers)
    {
        // The hero has to outlast the 20 seconds. They are long enough for a second call, which
        // would show as more helpers than expected.
        Hero.invincibleCount++;
        Enter(kind, -5);
        Play(20);
        Assert.Equal(helpers, Foes.Count(foe => foe.foeConfig.id == helper));
    }

    [Fact]
    public void A_chief_speaks_when_he_comes_and_it_is_remembered()
    {
        var chief = Enter(350, -6);
        var greeting = Main.mainData.getFoeDialogueUnitData(chief)!["prepare1"]!;
        // The bubble of the foe that has just entered is the last child, so it has to be fetched
        // before anybody else comes.
        var bubble = Main.battleUINode.dialogNode.Children.Last();
        Assert.False(bubble.Visible);
        PlayUntil(() => bubble.Visible);
        Assert.Equal(1, greeting.triggerCount);
        chief.hurt(-chief.healthIns.currentHealth);
        PlayUntil(() => !chief.enable && bubble.Parent == null);
    }

    [Fact]
    public void A_stamp_stuns()
    {
        Hero.stateMachine.paused = false;
        var stunned = false;
        Fight.unitBeginStunEvent += unit => stunned |= unit == Hero;
        var monk = Enter(1255, -3);
        // The hero's states run in this test, so the monk is made invincible and lives until his
        // stamp whatever the hero does.
        monk.invincibleCount++;
        PlayUntil(() => stunned);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Moles_cannot_be_seen_on_their_way()
    {
        var mole = Enter(1500, -8);
        // The second round shows that coming up restores the mole fully and that it can hide
        // again.
        for (var round = 0; round < 2; round++)
        {
            PlayUntil(() => Doing(mole) == Role.Move);
            Assert.True(mole.isHidden);
            PlayUntil(() => Doing(mole) == Role.Dull);
            Assert.False(mole.isHidden);
            Assert.Equal(1, mole.node.alpha);
        }
    }

    [Fact]
    public void The_treasure_box_runs_when_hit_and_never_strikes()
    {
        var box = Enter(TreasureBox, -1);
        PlayUntil(() => Doing(box) == Role.Move);
        Strike(box, 1);
        PlayUntil(() => MathF.Abs(box.footCenter.X - Hero.footCenter.X) > 4);
        // It is already fleeing here; the further ten seconds give it time for an attack, which
        // would then stand in States.
        Play(10);
        Assert.DoesNotContain(Role.Attack, States);
    }
}
