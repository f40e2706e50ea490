namespace Game.Tests.Meta;

/// <summary>Every shipped tech acts in the real battle, for a hero who has never learned its book.</summary>
public sealed class TechSkillTests : BookBout
{
    [Theory]
    [MemberData(nameof(Table))]
    [InlineData(BoutResult.Damage, BoutSetting.Plain, new[] { 1001, 1002, 1003, 1004, 1005 })]
    public void A_tech_changes_the_fight_until_the_run_ends(BoutResult result, BoutSetting setting, int[] techs) =>
        ProveAll(result, setting, techs, static id => Hero.addTech(Hub.getTechData(id)!), static _ => Hero.ins.clearTech());
}
