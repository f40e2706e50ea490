using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>Entries in a foe's data row that give a plain raider another ability: splitting, second stages, counters.</summary>
public sealed class FoeTraitTests : BattleTest
{
    public FoeTraitTests() => SetUpFoeFight();

    [Fact]
    public void It_falls_apart_when_killed_as_often_as_its_file_says()
    {
        var deaths = 0;
        Fight.enemyDeadEvent += (_, _) => deaths++;
        Raider(""" "split": {"count": [2, 3], "trigger": {"type": "death"}} """);
        foreach (var parts in new[] { 2, 6, 0 })
        {
            foreach (var foe in Foes)
                foe.hurt(-foe.healthIns.currentHealth);
            Play(4);
            Assert.Equal(parts, Foes.Count);
        }
    }

    [Fact]
    public void It_splits_at_the_third_blow()
    {
        var whole = Raider(""" "split": {"count": [2], "trigger": {"type": "hurtCount", "count": [3]} } """, cooldown: 100);
        Strike(whole, 2);
        Play(1);
        Assert.Single(Foes);
        Strike(whole, 1);
        PlayUntil(() => whole.avatarFoes.Count == 2);
    }

    [Fact]
    public void It_splits_after_a_while_and_becomes_one_again()
    {
        var whole = Raider(""" "split": {"count": [3, 1], "foe": [1, 0], "time": 3} """);
        PlayUntil(() => whole.avatarFoes.Count == 3);
        Assert.True(whole.isHidden);
        PlayUntil(() => whole.avatarFoes.Count == 0 && Doing(whole) == Role.Move);
        Assert.False(whole.isHidden);
        PlayUntil(() => Foes.Count == 1);
    }

    [Fact]
    public void Who_has_split_is_beaten_with_its_parts()
    {
        var whole = Raider(""" "split": {"count": [2], "time": 1} """);
        PlayUntil(() => whole.avatarFoes.Count == 2);
        for (var round = 0; round < 5; round++)
        {
            Play(2);
            foreach (var foe in Foes.Where(foe => foe is { active: true, isHidden: false }))
                foe.hurt(-foe.healthIns.maxHealth);
        }

        Assert.Empty(Foes);
    }

    [Theory]
    [InlineData("\"health\": 0.8")]
    [InlineData("\"hurtCount\": 3")]
    [InlineData("\"attackCount\": 2")]
    [InlineData("\"time\": 4")]
    public void It_enters_its_second_stage(string when)
    {
        var foe = Raider($$""" "convert": {"list": {"1": { {{when}} } } }, "stage2attack": {"range": 3, "atkName": "atk1"} """);
        Assert.Equal(1, foe.ins.stage);
        Strike(foe, 3);
        PlayUntil(() => foe.ins.stage == 2 && Doing(foe) == Role.Attack);
    }

    [Theory]
    [InlineData("false", Role.Dull)]
    [InlineData("true", Role.Transform)]
    public void A_change_that_comes_at_once_breaks_off_its_attack(string atOnce, string then)
    {
        var foe = Raider($$"""
            "convert": {"atOnce": {{atOnce}}, "list": {"1": {"time": 3} } }, "stage2attack": {"range": 3, "atkName": "atk1"},
            "attack": {"range": 1.6, "prepareTime": 4, "prepareName": "atkpre1", "atkName": "atk1"}
            """);
        PlayUntil(() => Doing(foe) == Role.Attack);
        PlayUntil(() => Doing(foe) != Role.Attack);
        Assert.Equal((then, 0), (Doing(foe), Fight.warningAreaObjs.Count));
    }

    /// <summary>A foe that never left its first stage could stay invincible, and nobody would win the wave.</summary>
    [Fact]
    public void What_interrupts_it_on_its_way_to_the_second_stage_only_delays_that()
    {
        var foe = Raider(""" "convert": {"list": {"1": {"time": 2} } }, "stage2attack": {"range": 3, "atkName": "atk1"} """);
        PlayUntil(() => Doing(foe) == Role.Transform);
        Assert.True(foe.enterStunState(0.5f));
        PlayUntil(() => foe.ins.stage == 2);
    }

    [Theory]
    [InlineData("\"time\": 2")]
    [InlineData("\"attackCount\": 1")]
    public void It_leaves_by_itself(string when)
    {
        var foe = Raider($$""" "leave": { {{when}}, "speed": 8} """);
        PlayUntil(() => !foe.enable);
        Assert.Equal(Role.Leave, States[^1]);
    }

    [Fact]
    public void It_answers_every_third_blow_at_once()
    {
        var foe = Raider(""" "counter": {"trigger": {"attackCount": 3}, "displayUI": true, "attack": ["attack"]} """, cooldown: 100);
        for (var round = 0; round < 2; round++)
        {
            Strike(foe, 2);
            Assert.NotEqual(Role.Attack, Doing(foe));
            Strike(foe, 1);
            Assert.Equal(Role.Attack, Doing(foe));
            PlayUntil(() => Doing(foe) == Role.Move);
        }
    }

    [Theory]
    [InlineData("counter2", "\"cooldown\": 1")]
    [InlineData("counter3", "\"triggerCount\": 2")]
    [InlineData("counter4", "\"pos\": [[1, 0]]")]
    [InlineData("counter5", "\"triggerCount\": 1")]
    [InlineData("counter6", "\"keys\": [\"attack\"], \"startTime\": [[0.1, 0.1]]")]
    [InlineData("counter7", "\"triggerCount\": 1")]
    [InlineData("counter8", "\"triggerCount\": 1, \"signInterval\": 0.1, \"signCount\": 2")]
    [InlineData("counter9", "\"triggerCount\": 1, \"delay\": 0.2")]
    public void It_shoots_besides(string key, string numbers)
    {
        var foe = Raider($$""" "{{key}}": {"bullet": 201, "count": 2, "interval": 0.1, {{numbers}} } """);
        PlayUntil(() =>
        {
            if (Doing(foe) == Role.Dull)
                Strike(foe, 1, share: 0.0001);
            foe.runBeginMove();
            return Units.activeUnits(UnitGroup.FoeBullet).Any();
        });
        foe.enterLeaveState();
        PlayUntil(() => !foe.enable);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("prepare", "FoeBambooPrepare")]
    [InlineData("prepare", "FoeFlowerPrepare")]
    [InlineData("prepare", "FoeFollowJumpPrepare")]
    [InlineData("prepare", "FoeFollowPrepare")]
    [InlineData("prepare", "FoeHidePrepare2")]
    [InlineData("prepare", "FoeRagePrepare")]
    [InlineData("prepare", "FoeSplitPrepare")]
    [InlineData("prepare", "FoeSplitPrepare2")]
    [InlineData("attack", "FoeBladeAttack1", "FoeBladeAttack1Config")]
    [InlineData("attack", "FoeBladeAttack2", "FoeBladeAttack2Config")]
    [InlineData("attack", "FoeClearBuffAttack")]
    [InlineData("attack", "FoeShieldAttack")]
    [InlineData("attack", "FoeStunAttack1", "FoeStunAttack1Config")]
    [InlineData("attack", "FoeSummonAttack2")]
    [InlineData("attack", "FoeSwordAttack2", "FoeSwordAttack2Config")]
    [InlineData("attack", "FoeBlinkAttack1", "FoeBlinkAttack1Config")]
    [InlineData("move", "FoeGroupMove", "FoeGroupMoveConfig")]
    [InlineData("move", "FoeMumMove", "FoeMumMoveConfig")]
    [InlineData("move", "FoeCounterMove", "FoeCounterMoveConfig")]
    [InlineData("dull", "FoeMumDull", "FoeMumDullConfig")]
    public void With_a_class_that_no_chapter_uses_yet_it_fights_and_dies(string role, string state, string? config = null)
    {
        var record = config == null ? "" : $"\"{role}\": \"{config}\"";
        var foe = Raider("\"death\": {}", category: $$"""{"state": {"{{role}}": "{{state}}"}, "config": { {{record}} } }""");
        Assert.Contains(foe.stateMachine.states, each => each.GetType().Name == state);
        PlayUntil(() => States.Count(each => each == Role.Attack) == 2);
        foe.hurt(-foe.healthIns.currentHealth);
        PlayUntil(() => !foe.enable);
    }

    [Fact]
    public void An_ally_fights_the_foes_and_cannot_be_hurt()
    {
        var foe = Raider("\"death\": {}", cooldown: 100);
        var ally = Assert.IsType<Npc>(Units.createNpc(new FoeIns
        {
            foeConfig = FoeDataHandler.Instance.configRoot.getConfig(3)!, preparePos = foe.footCenter - Vector2.UnitX,
        }));
        PlayUntil(() => foe.healthIns.currentHealth < foe.healthIns.maxHealth);
        Assert.Equal(Hero.healthIns.maxHealth, Hero.healthIns.currentHealth);
        Assert.True(ally.invincibleCount > 0);
    }

    [Fact]
    public void An_ally_that_walks_waits_for_a_foe_and_goes_up_to_it()
    {
        var first = Raider(cooldown: 100, others: """{"state": {"move": "NpcMove1"} }""");
        first.deleteDirty();
        Play(0.1);
        var ally = (Npc)Units.createNpc(new FoeIns
        {
            foeConfig = FoeDataHandler.Instance.configRoot.getConfig(3)!, preparePos = Hero.footCenter + new Vector2(5, 0),
        });
        Play(3);
        var waited = ally.footCenter.X;
        Assert.Equal((null, 0), (ally.targetUnit, ally.ins.attackCount));

        var foe = Enter(1, -3);
        PlayUntil(() => foe.healthIns.currentHealth < foe.healthIns.maxHealth);
        Assert.True(ally.footCenter.X < waited - 2);
    }

    [Fact]
    public void One_of_a_company_keeps_beside_its_leader_and_never_strikes()
    {
        var leader = Raider(cooldown: 100, others: """{"state": {"move": "FoeFollowMove"} }""");
        var follower = Company(leader);
        follower.avatarOffset = new Vector2(-2, 0);
        leader.stateMachine.paused = true;
        foreach (var step in new[] { 0f, 6 })
        {
            leader.removeLinearVelocity();
            leader.footCenter += new Vector2(step, 0);
            Play(4);
            Assert.InRange(Vector2.Distance(follower.footCenter, leader.footCenter + follower.avatarOffset), 0, 1.25);
        }

        Assert.Equal(0, follower.ins.attackCount);
    }

    /// <summary>Otherwise the stage would wait for ever for those who wait for their leader.</summary>
    [Fact]
    public void Nobody_gets_at_a_hidden_leader_and_its_company_comes_back_even_without_its_call()
    {
        const int leaderOfFour = 1404;
        var leader = Enter(leaderOfFour, 5);
        PlayUntil(() => States.Contains(Role.Dull));
        Assert.False(leader.assailable);
        Assert.True(leader.enterAttackState(FoeAttackType.Counter, "attack2"));
        PlayUntil(() => leader.CompanyIsGone);
        leader.stateMachine.Enter(leader.ins.hitFlyStateType);
        PlayUntil(() => leader.avatarFoes.Count == 4 && leader.AllOfCompanyDo(Role.Move));
    }

    /// <summary>The leader waits for all of them before it goes on.</summary>
    [Fact]
    public void Who_is_stunned_when_its_leader_sends_it_away_goes_afterwards()
    {
        var leader = Raider(cooldown: 100);
        var follower = Company(leader);
        Assert.True(follower.enterStunState(0.5f));
        Play(0.1);
        leader.SendCompanyAway();
        Assert.Equal(Role.Stun, Doing(follower));
        PlayUntil(() => Doing(follower) == Role.Disappear);
    }

    [Fact]
    public void A_leader_answers_blows_on_its_company_each_time_in_the_next_way()
    {
        var leader = Raider(
            """ "groupCounter": {"attackCount": [2, 3], "attack": ["attack", "attack2"]}, "attack2": {"range": 5, "atkName": "atk2"} """, cooldown: 100);
        var follower = Company(leader);
        foreach (var (blows, range) in new[] { (2, 1.6f), (3, 5f), (2, 1.6f) })
        {
            Strike(follower, blows - 1, share: 0.01);
            Assert.NotEqual(Role.Attack, Doing(leader));
            Strike(follower, 1, share: 0.01);
            Assert.Equal((Role.Attack, range), (Doing(leader), leader.ins.atkSkillObj.attackConfig!.range));
            PlayUntil(() => Doing(leader) == Role.Move);
        }
    }

    [Fact]
    public void It_shakes_off_its_marks_every_so_often()
    {
        var foe = Raider(
            """ "clearBuff": {"time": 3, "attack": ["attack2"]}, "attack2": {} """, cooldown: 100,
            category: """{"state": {"attack2": "FoeClearBuffAttack"} }""");
        for (var round = 0; round < 2; round++)
        {
            new UnitHurtParameters { sourceUnit = Hero, targetUnit = foe, change = -1, signCount = 1, signRate = 1 }.hurt();
            Play(1);
            Assert.NotEmpty(foe.buffs.Array);
            PlayUntil(() => Doing(foe) == Role.Attack);
            Play(1.2);
            Assert.Empty(foe.buffs.Array);
        }
    }

    [Theory]
    [InlineData("Foe24AvatarFoe", 24, "atk1 atk1 atk1")]
    [InlineData("Foe29AvatarFoe", 29, "atk4-2 atk4-3 atk4-2")]
    public void The_figure_of_a_likeness_can_play_its_part(string kind, int figure, string blows)
    {
        var foe = Raider(""" "attack": {"range": 1.6} """, body: $$""" "class": "{{kind}}", "character": {{figure}} """);
        Assert.All(
            [foe.prepareAnime, foe.holdAnime, foe.walkAnime, foe.deadAnime], anime => Assert.True(foe.checkSaAnimeByKey(anime), anime));
        foreach (var blow in blows.Split(' '))
        {
            var health = Hero.healthIns.currentHealth;
            PlayUntil(() => Hero.healthIns.currentHealth < health);
            Assert.Equal(blow, foe.animeName);
        }

        foe.hurt(-foe.healthIns.currentHealth);
        PlayUntil(() => !foe.enable);
    }

    [Fact]
    public void A_falling_shield_strikes_without_waiting_and_goes_on_when_it_is_broken()
    {
        var foe = Raider(""" "shield": {"1": {"count": 150} } """, cooldown: 100, body: """ "class": "FallingShieldFoe", "character": 14 """);
        PlayUntil(() => foe.ins.attackCount == 1);
        Assert.True(foe.hasShield);
        Strike(foe, 2); // the second blow is more than what is left of the shield
        Assert.Equal(
            (false, FoeShieldType.None, foe.healthIns.maxHealth), (foe.hasShield, foe.ins.shieldType, foe.healthIns.currentHealth));
        PlayUntil(() => foe.ins.attackCount == 3);
        foe.footCenter -= new Vector2(4, 0);
        PlayUntil(() => foe.animeName == "broken_walk");
    }

    private Foe Company(Foe leader)
    {
        var kind = FoeDataHandler.Instance.configRoot.getConfig(2)!;
        var follower = leader.createFoe(kind, leader.footCenter - new Vector2(2, 0), avatar: true, FoeAvatarHealthType.HealthRemove)!;
        PlayUntil(() => Doing(follower) == Role.Move);
        return follower;
    }
}
