using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>The moves and pauses that foes share, each on a bandit's body. The hero stands still.</summary>
public sealed class FoeMoveTests : BoutTest
{
    private const string Waits = """ "range": 3, "speed": 3, "cooldown": [[100]] """;

    private static float Left => Fight.edge.moveRect.X;

    [Theory]
    [InlineData("FoeBackDull", 10, 6, -1)]
    [InlineData("FoeBackDull", 3, 1, 1)] // cornered
    [InlineData("FoeFastDull", 10, 7, -1)]
    [InlineData("FoeFastDull", 4, 1, 1)]
    [InlineData("FoeRollDull", 10, 7, -1)]
    [InlineData("FoeRollDull", 4, 1, 1)]
    public void The_second_hit_in_a_pause_drives_a_foe_off_and_past_the_hero_when_a_wall_is_behind_it(
        string dull, float hero, float from, int way)
    {
        var rest = dull == "FoeBackDull" ? 9 : 0;
        var foe = With(Role.Dull, dull, $$"""
            "dullTime": {{rest}}, "awayTime": 9, "range": 3, "speed": {{rest}}, "fastSpeed": 9, "rollSpeed": 9,
            "triggerCount": 2, "hurt": {"count": 2}
            """);
        Place(foe, hero, from);
        foe.enterDullState();
        Play(0.1);
        Strike(foe, 1, 0.01);
        Play(0.6);
        Assert.Equal(Left + from, foe.footCenter.X, 0.3);

        Strike(foe, 1, 0.01);
        Play(0.5);
        Assert.InRange((foe.footCenter.X - Left - from) * way, 1.8, 4);
    }

    [Theory]
    [InlineData("FoeBlinkDull", 15, 14, 10)] // on its own side
    [InlineData("FoeBlinkDull", 3, 2, 8)] // no room there
    [InlineData("FoeBlinkDull", 15, 12, 12)] // not worth a dash
    [InlineData("FoeJumpDull3", 15, 14, 10)]
    [InlineData("FoeJumpDull4", 15, 14, 20)] // over a hero who is near
    [InlineData("FoeJumpDull4", 15, 8, 10)]
    [InlineData("FoeJumpDull4", 32, 31, 27)] // unless the field ends there
    [InlineData("FoeJumpDull2", 15, 12, 12)] // no chance
    public void A_pause_begins_five_from_the_hero(string dull, float hero, float from, float to)
    {
        var foe = With(Role.Dull, dull, """ "dullTime": 9, "range": 5, "moveTime": 0.2, "disappearTime": 0.8, "probability": -1 """);
        Place(foe, hero, from);
        foe.enterDullState();
        Play(2);
        Assert.Equal(Left + to, foe.footCenter.X, 0.5);
        Assert.False(foe.isHidden);
    }

    [Fact]
    public void A_pause_that_ends_out_of_sight_leaves_no_walking_foe_hidden()
    {
        var foe = With(Role.Dull, "FoeJumpDull", """ "dullTime": 1, "range": 5, "interval": 0.1, "disappearTime": 5 """);
        foe.enterDullState();
        Play(0.8);
        Assert.True(foe.isHidden);
        Play(0.5);
        Assert.Equal((Role.Move, false), (Doing(foe), foe.isHidden));
    }

    [Fact]
    public void Who_dashes_unseen_is_seen_when_he_has_arrived()
    {
        var foe = With(Role.Move, "FoeFastMove3", """ "range": 3, "speed": 3, "cooldown": [[100]], "fastSpeed": 9, "fastRange": 4.2, "stayTime": 2, "hideMove": true """);
        Place(foe, 20, 8);
        PlayUntil(() => foe.isHidden);
        Play(1.2);
        Assert.False(foe.isHidden);
    }

    [Fact]
    public void Who_has_left_waits_until_no_foe_is_seen()
    {
        var foe = With(Role.Dull, "FoeLeaveDull", """ "dullTime": 0.2 """);
        var other = Enter(1, 6);
        foe.enterDullState();
        Play(5);
        Assert.Equal((Role.Dull, true), (Doing(foe), foe.isHidden));
        Strike(other, 1, 2);
        Play(0.2);
        Assert.Equal(Role.Move, Doing(foe));
    }

    [Theory]
    [InlineData("FoeStaticMove2", "FoeStaticMoveConfig", 1, 1)]
    [InlineData("FoeStaticMove2", "FoeStaticMoveConfig", 0, 3)]
    [InlineData("FoeEscapeMove2", "FoeEscapeMoveConfig", 2, 2)]
    [InlineData("FoeEscapeMove", "FoeEscapeMoveConfig", 2, 3)] // knows no limit
    public void Every_second_blow_is_answered_up_to_a_limit(string move, string config, int max, int answers)
    {
        var foe = With(Role.Move, move, $$"""{{Waits}}, "hurt": {"count": 2, "max": {{max}} }""", config);
        for (var blow = 0; blow < 6; blow++)
        {
            PlayUntil(() => Doing(foe) == Role.Move);
            Strike(foe, 1, 0.01);
        }

        Assert.Equal(answers, States.Count(role => role == Role.Attack));
    }

    [Theory]
    [InlineData("FoeStaticMove2", "FoeStaticMoveConfig")]
    [InlineData("FoePatrolMove", "FoePatrolMoveConfig")]
    public void Who_keeps_his_place_stays_there_when_the_hero_s_copy_falls_before_him(string move, string config)
    {
        var foe = With(Role.Move, move, """ "range": 1, "attackRange": 99, "speed": 3, "cooldown": [[0]], "radius": 2 """, config);
        Place(foe, 15, 6);
        var post = foe.targetVec = foe.footCenter;
        var copy = (HealthUnit)Hero.createMirror(new HealthUnitMirrorParameters { pos = post + new Vector2(3, 0) })!;
        Fight.addFoeTarget(copy);
        foe.enterMoveState();
        Play(0.1);
        Assert.Equal(copy, ((FoeBaseMove)foe.stateMachine.currentState!).target);

        copy.healthIns.setCurrentHealth(0);
        Play(3);
        Assert.DoesNotContain(Role.Attack, States);
        Assert.Equal(Hero, ((FoeBaseMove)foe.stateMachine.currentState!).target);
        Assert.Equal(post.X, foe.footCenter.X, 0.1);
    }

    [Fact]
    public void A_jumper_takes_its_distances_in_turn()
    {
        var foe = With(Role.Move, "FoeRelativeJumpMove", """ "range": [3, -5], "jumpTime": 0.5, "cooldown": [[100]] """);
        foreach (var distance in new[] { 3, -5, 3 })
        {
            PlayUntil(() => foe.isHidden);
            PlayUntil(() => !foe.isHidden);
            Assert.Equal(distance, foe.footCenter.X - Hero.footCenter.X, 0.1);
        }
    }

    [Fact]
    public void A_bud_blooms_opens_as_a_seat_and_closes_when_it_is_meant()
    {
        var bud = With(Role.Move, "FoeBloomMove", Waits, "FoeMoveConfig");
        var sower = Enter(1, 6);
        sower.addAvatar(bud, FoeAvatarHealthType.HealthRemove);
        bud.enterMoveState();
        Play(0.1);
        sower.triggerIncreaseAvatarStage(sower);
        Assert.Equal(1, bud.ins.stage);
        sower.triggerIncreaseAvatarStage(null);
        Assert.Equal((2, 5000), (bud.ins.stage, bud.ins.maxHealth));
        sower.triggerIncreaseAvatarStage(bud);
        Assert.Equal(3, bud.ins.stage);
        sower.triggerDecreaseAvatarStage(null);
        sower.triggerDecreaseAvatarStage(null);
        Assert.Equal(2, bud.ins.stage);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_pair_slides_apart_and_begins_together_or_alone_when_one_has_fallen(bool oneFalls)
    {
        var leader = Enter(1501, 6);
        PlayUntil(() => leader.avatarFoes.Count == 2);
        var (left, right) = (leader.avatarFoes.Array[0], leader.avatarFoes.Array[1]);
        if (oneFalls)
            Strike(left, 1, 2);
        PlayUntil(() => Doing(right) == Role.Move);
        Assert.Equal(oneFalls ? Role.Death : Role.Move, Doing(left));
        Assert.InRange(right.footCenter.X - leader.footCenter.X, 1, 3);
        Assert.True(oneFalls || left.footCenter.X < leader.footCenter.X - 1);
    }

    private static void Place(Foe foe, float hero, float at)
    {
        Hero.footCenter = new Vector2(Left + hero, 0);
        foe.footCenter = new Vector2(Left + at, 0);
        foe.resetDirection();
    }

    /// <summary>A bandit who has arrived, with this state class and its settings in one of his roles.</summary>
    private Foe With(string role, string state, string settings, string? config = null)
    {
        FoeFiles.Use(
            """{"1": {"category": 1, "character": 1, "size": [1.1, 2.8], "unhitfly": true} }""",
            $$"""
            {"1": {"basic": {"property": 1}, "prepare": {}, "attack": {"atkName": "atk1"},
                   "move": { {{(role == Role.Move ? settings : Waits)}} }, "dull": { {{(role == Role.Dull ? settings : "")}} } } }
            """,
            """{"1": {"health": 1000, "attack": 1}}""",
            $$"""{"1": {"state": {"{{role}}": "{{state}}"}, "config": {"{{role}}": "{{config ?? state + "Config"}}"} } }""");
        return Meet(1);
    }
}
