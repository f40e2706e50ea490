/*
 * Gives a plain raider one more entry in its file, or another state class in its category, and
 * plays until the effect shows. Raider writes the records as JSON text, lets the foe in through
 * Enter and returns when it has begun to move, so States already holds its first roles when a test
 * starts. The tests then strike it, wait for a role or a count of foes, and check that no errors
 * were gathered.
 */
using System.Numerics;
using Game.Battle;
using Game.Battle.Foes;
using Game.Data;
using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>What an entry in its file adds to a plain raider: splitting, second stages, striking back.</summary>
public sealed class FoeTraitTests : FoeCourse
{
    [Fact]
    public void It_falls_apart_when_killed_as_often_as_its_file_says()
    {
        var deaths = 0;
        Fight.enemyDeadEvent += (_, _) => deaths++;
        Raider(""" "split": {"count": [2, 3], "trigger": {"type": "death"}} """);
        // The counts hold for successive generations: one raider leaves 2 parts, each of these
        // leaves 3, which makes 6, and those leave none.
        foreach (var parts in new[] { 2, 6, 0 })
        {
            foreach (var foe in Foes)
                foe.hurt(-foe.healthIns.currentHealth);
            // Time for the dying to go and their parts to come in before they are counted and
            // struck in the next pass.
            Play(4);
            Assert.Equal(parts, Foes.Count);
        }

        Assert.Empty(Errors);
    }

    [Fact]
    public void It_splits_after_a_while_and_becomes_one_again()
    {
        var whole = Raider(""" "split": {"count": [3, 1], "foe": [1, 0], "time": 3} """);
        // While its parts are out, the whole stays hidden and lists them as its avatars. It shows
        // itself again when that list is empty and it moves, but the parts may take longer to go,
        // hence the last wait for a single foe.
        PlayUntil(() => whole.avatarFoes.Count == 3);
        Assert.True(whole.isHidden);
        PlayUntil(() => whole.avatarFoes.Count == 0 && Doing(whole) == Role.Move);
        Assert.False(whole.isHidden);
        PlayUntil(() => Foes.Count == 1);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Who_has_split_is_beaten_with_its_parts()
    {
        var whole = Raider(""" "split": {"count": [2], "time": 1} """);
        PlayUntil(() => whole.avatarFoes.Count == 2);
        // One round is not enough, as the whole is hidden while its parts fight. The filter runs
        // as the loop reaches each foe, so one that an earlier blow of the round has hidden or put
        // out of action is passed over.
        for (var round = 0; round < 5; round++)
        {
            Play(2);
            foreach (var foe in Foes.Where(foe => foe is { active: true, isHidden: false }))
                foe.hurt(-foe.healthIns.maxHealth);
        }

        Assert.Empty(Foes);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("\"health\": 0.8")]
    [InlineData("\"hurtCount\": 3")]
    [InlineData("\"attackCount\": 2")]
    [InlineData("\"time\": 4")]
    public void It_enters_its_second_stage(string when)
    {
        // The spaces around the inserted condition keep the JSON braces apart from those that mark
        // an insertion.
        var foe = Raider($$""" "convert": {"list": {"1": { {{when}} } } }, "stage2attack": {"range": 3, "atkName": "atk1"} """);
        Assert.Equal(1, foe.ins.stage);
        // Three blows of a tenth bring health from 1000 to 700, below the 0.8 of the first row,
        // and meet the three hurts of the second. The rows with attacks and time are met during
        // the wait that follows.
        Strike(foe, 3);
        PlayUntil(() => foe.ins.stage == 2 && Doing(foe) == Role.Attack);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("\"time\": 2")]
    [InlineData("\"attackCount\": 1")]
    public void It_leaves_by_itself(string when)
    {
        var foe = Raider($$""" "leave": { {{when}}, "speed": 8} """);
        PlayUntil(() => !foe.enable);
        // Nothing may follow the leave role before the foe is disabled, or the last entry would
        // differ.
        Assert.Equal(Role.Leave, States[^1]);
        Assert.Empty(Errors);
    }

    [Fact]
    public void It_answers_every_third_blow_at_once()
    {
        // The cooldown of 100 keeps its ordinary attack away, so that an attack seen here is the
        // answer to a blow.
        var foe = Raider(""" "counter": {"trigger": {"attackCount": 3}, "displayUI": true, "attack": ["attack"]} """, cooldown: 100);
        for (var round = 0; round < 2; round++)
        {
            // Blows 1 and 2 bring no attack and blow 3 does; the second round shows that the count
            // starts anew, with 4 and 5 quiet and 6 answered. Strike plays a frame after each
            // blow, so the role can be read at once.
            Strike(foe, 2);
            Assert.NotEqual(Role.Attack, Doing(foe));
            Strike(foe, 1);
            Assert.Equal(Role.Attack, Doing(foe));
            PlayUntil(() => Doing(foe) == Role.Move);
        }

        Assert.Empty(Errors);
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
        // The condition also drives the foe, as the rows differ in what sets off their shots. A
        // blow during its rest costs 0.1 of 1000 health, too little to kill it however long the
        // wait lasts, and the beginning of a move is run at every check.
        PlayUntil(() =>
        {
            if (Doing(foe) == Role.Dull)
                Strike(foe, 1, share: 0.0001);
            foe.runBeginMove();
            return Units.activeUnits(UnitGroup.FoeBullet).Any();
        });
        // Sent away just after a shot has appeared, so the foe has to leave cleanly with bullets
        // still about.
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
    [InlineData("attack", "FoeDigBulletAttack", "Foe43AttackConfig")]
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
        // Without a config name the category's config object stays empty, and the state class has
        // to manage without one.
        var record = config == null ? "" : $"\"{role}\": \"{config}\"";
        var foe = Raider("\"death\": {}", category: $$"""{"state": {"{{role}}": "{{state}}"}, "config": { {{record}} } }""");
        // Makes sure that the named class is really in use; otherwise the fight below would try
        // out the ordinary state.
        Assert.Contains(foe.stateMachine.states, each => each.GetType().Name == state);
        // A second attack shows that the foe finds its way out of the first one and back into the
        // round. It is killed right then, in the middle of the role.
        PlayUntil(() => States.Count(each => each == Role.Attack) == 2);
        foe.hurt(-foe.healthIns.currentHealth);
        PlayUntil(() => !foe.enable);
        Assert.Empty(Errors);
    }

    [Fact]
    public void An_ally_fights_the_foes_and_cannot_be_hurt()
    {
        var foe = Raider("\"death\": {}", cooldown: 100);
        // Created directly and not through Enter, so its roles don't go into States. It stands 1
        // to the left of the raider, within its attack range of 1.6, and with the hero paused the
        // raider's loss of health must come from it.
        var ally = Assert.IsType<Npc>(Units.createNpc(new FoeIns
        {
            foeConfig = FoeDataHandler.Instance.configRoot.getConfig(3)!, preparePos = foe.footCenter - Vector2.UnitX,
        }));
        PlayUntil(() => foe.healthIns.currentHealth < foe.healthIns.maxHealth);
        Assert.Equal(Hero.healthIns.maxHealth, Hero.healthIns.currentHealth);
        Assert.True(ally.invincibleCount > 0);
        Assert.Empty(Errors);
    }

    /// <summary>Lets in a raider with something more in its file, and waits until it has arrived.</summary>
    private Foe Raider(string more, int cooldown = 1, string category = "{}")
    {
        // Writes the file of one kind: body names its property record, wait is its cooldown, and
        // rest is put between commas, so it must be at least one whole entry without a comma at
        // its end.
        string Kind(int body, int wait, string rest) => $$"""
            {"basic": {"property": {{body}} }, "prepare": {}, "dull": {"dullTime": 0.5}, {{rest}},
             "move": {"range": 1, "attackRange": 1.6, "speed": 3, "cooldown": [[{{wait}}]]},
             "attack": {"range": 1.6, "prepareTime": 0.3, "prepareName": "atkpre1", "atkName": "atk1"} }
            """;
        // Has to come before Enter, which looks up kind 1 in these records. Kind 1 is the raider,
        // with the category under test; kind 3 is the ally, with a category of its own, so a
        // changed state class doesn't touch it.
        FoeFiles.Use(
            """
            {"1": {"category": 1, "character": 1, "size": [1.1, 2.8], "unhitfly": true},
             "3": {"category": 2, "class": "Npc", "character": 1, "size": [1.1, 2.8]}}
            """,
            $$"""{"1": {{Kind(1, cooldown, more)}}, "3": {{Kind(3, 1, "\"death\": {}")}} }""",
            """{"1": {"health": 1000, "attack": 1}, "3": {"health": 1000, "attack": 10}}""",
            $$"""{"1": {{category}}, "2": {"state": {"move": "NpcMove"} } }""");
        var foe = Enter(1, -3);
        PlayUntil(() => Doing(foe) == Role.Move);
        return foe;
    }
}
