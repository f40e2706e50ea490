using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>
/// Skills of foes, from their data row or given to them in the fight. Those that change a foe's shape are in
/// <see cref="FoeTraitTests"/>.
/// </summary>
public sealed class FoeSkillTests : BattleTest
{
    public FoeSkillTests() => SetUpFoeFight();

    [Fact]
    public void It_comes_nearer_step_by_step_but_not_nearer_than_its_file_allows()
    {
        var foe = Raider(""" "range": {"interval": 1, "changeRange": 0.3, "minRange": 0.5} """, cooldown: 100);
        var move = (FoeMove)foe.currentState!;
        Play(0.5);
        foreach (var range in new[] { 1, 0.7f, 0.5f, 0.5f })
        {
            Assert.Equal(range, move.range, 0.01f);
            Play(1);
        }
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void It_dodges_as_its_file_says(int rate, bool unhurt)
    {
        var foe = Raider($$""" "dodge": {"rate": {{rate}} } """);
        Strike(foe, 3);
        Assert.Equal(unhurt, foe.healthIns.currentHealth == foe.healthIns.maxHealth);
    }

    [Fact]
    public void After_some_blows_nothing_hurts_it_for_a_while()
    {
        var foe = Raider(""" "invincible": {"duration": 2, "trigger": {"attackCount": 2} } """);
        Strike(foe, 5);
        Assert.Equal(800, foe.healthIns.currentHealth, 1.0);
        Play(2.1);
        Strike(foe, 1);
        Assert.Equal(700, foe.healthIns.currentHealth, 1.0);
    }

    [Theory]
    [InlineData("health")]
    [InlineData("invincible")]
    public void A_shield_takes_its_protection_with_it(string type)
    {
        var foe = Raider($$""" "shield": {"1": {"count": 500, "type": "{{type}}", "duration": 4} } """);
        Assert.True(foe.disableHitFlyCount > 0);
        Strike(foe, 1);
        Assert.Equal(foe.healthIns.maxHealth, foe.healthIns.currentHealth);
        if (type == "health")
            Play(4);
        else
            foe.ins.changeShieldType(FoeShieldType.None);
        foe.enterStunState(1); // out of any attack, which has a protection of its own
        Strike(foe, 1);
        Assert.True(foe.healthIns.currentHealth < foe.healthIns.maxHealth);
        Assert.Equal((0, 0), (foe.invincibleCount, foe.disableHitFlyCount));
    }

    [Fact]
    public void In_its_rage_it_calls_for_help()
    {
        var foe = Raider("""
            "convert": {"list": {"1": {"health": 0.8} } }, "stage2attack": {"range": 3, "atkName": "atk1"},
            "rage": {"startStage": 2, "summonStage": 2, "summon": {"foe": [{"id": 2, "pos": [3, 0]}], "count": 1, "interval": 1} }
            """);
        var bar = (EducationUI.EnemyHealthNode)foe.showObj!.node!;
        Assert.Equal(0, bar.isAngry.SelectedIndex);
        Strike(foe, 3);
        PlayUntil(() => Foes.Count == 2);
        Assert.Equal(1, bar.isAngry.SelectedIndex);
    }

    [Fact]
    public void A_lock_holds_it_in_place_for_its_time()
    {
        var foe = Raider(cooldown: 100);
        foe.footCenter -= new System.Numerics.Vector2(3, 0);
        foe.enterLockState(1);
        Play(0.1);
        var held = foe.footCenter.X;
        Play(0.8);
        Assert.Equal(held, foe.footCenter.X, 0.05f);
        Play(1);
        Assert.True(foe.footCenter.X > held + 1);
    }

    [Fact]
    public void All_that_is_started_on_it_runs_and_goes_with_it()
    {
        var foe = Raider(""" "fake": {"hitCount": 1, "desc": ["格挡"]} """, cooldown: 100);
        PlayUntil(() => foe.currentState is FoeMove { baseStatus: FoeMoveStatus.StayOver });
        var stood = foe.footCenter.X;
        foe.triggerRepulseSkill(2);
        Play(0.15);
        Assert.NotEqual(stood, foe.footCenter.X, 0.3f);

        foe.triggerFreezeEffect(5);
        foe.triggerRageSkill();
        foe.triggerRageSkill(); // he rages anew in a later stage of his fight, with the same flames
        Assert.IsType<FoeFlowerSkill>(foe.triggerFlowerSkill());
        Assert.Same(Assert.IsType<FoeDigSkill>(foe.triggerDigSkill()), foe.triggerDigSkill());
        Strike(foe, 2);
        var skills = foe.skillManager;
        string[] tags = [Tag.Freeze, Tag.Rage, Tag.Dig, Tag.Stun, Tag.Lock, Tag.Display];
        Assert.All(tags, tag => Assert.NotNull(skills.getSkillByTag(tag)));
        Assert.Single(skills.getAllSkills(all: true).OfType<FoeRageSkill>());

        foe.enterLeaveState();
        PlayUntil(() => !foe.enable);
        Assert.Equal(Role.Leave, States[^1]);
        Assert.All(tags, tag => Assert.Null(skills.getSkillByTag(tag)));
    }
}
