namespace Game.Tests.Meta;

/// <summary>Every shipped tech acts in the real battle, for a hero who has never learned its book.</summary>
[BeginsFirst]
public sealed class TechSkillTests : BookBout
{
    [Theory]
    [MemberData(nameof(Schools))]
    public void A_tech_changes_the_fight_until_the_run_ends(BoutSetting school) => ProveAll(
        school,
        [.. Table, (BoutResult.Damage, BoutSetting.Plain, [1001, 1002, 1003, 1004, 1005])],
        static id => Hero.addTech(Hub.getTechData(id)!),
        static _ => Hero.ins.clearTech());
}
