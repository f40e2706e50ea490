/*
 * Checks that signs on the hero gather without effect until the count of the rule is reached, and
 * then turn into one bullet that carries the attack of them all. The rule is put into the running
 * stage before the skill is triggered, since the skill works by the rule it finds there.
 */
namespace Game.Tests.Battle;

public sealed class StageSignTests : GameTest
{
    [Fact]
    public void The_fifth_sign_bursts_them_all_into_one_bullet()
    {
        EnterAs(SamplePlayer.Mid);
        var (stage, hero) = (Fight.stageObj, Fight.hero);
        var rule = new ChapterWaveSignConfig();
        rule.initialize(new() { ["signCount"] = 5, ["attack"] = 10 });
        var bullet = new BulletConfig { Id = 999, ClassName = nameof(FoeJQYBBullet), Sa = "sword_burst", AttackRate = 1 };
        Set(rule, nameof(rule.bulletConfig), bullet);
        Set(stage.waveConfig!, nameof(stage.waveConfig.sign), rule);
        hero.triggeStageSignSkill();
        Frames(1);

        hero.signObj!.addCount(4);
        Assert.Equal(4, hero.signObj.count);
        hero.signObj.addCount();
        Frames(1);

        var shot = Main.unitMgr.activeUnits(UnitGroup.FoeBullet).OfType<FoeJQYBBullet>().Single().instanceData;
        // The rule's attack of 10 is scaled by the stage's rate and added to its base, and five
        // signs make five times that.
        var perSign = stage.difficulty!.attack + stage.difficulty.attackRate * 10;
        Assert.Equal((0, 5, 5 * perSign), (hero.signObj.count, shot.jqybSignCount, shot.actualAttack));
        Play(4); // a bullet without a shooter must also land without an error
    }

    /// <summary>
    /// Reflection also reaches a setter that isn't public, but the property itself has to be.
    /// </summary>
    private static void Set(object config, string property, object value) =>
        config.GetType().GetProperty(property)!.SetValue(config, value);
}
