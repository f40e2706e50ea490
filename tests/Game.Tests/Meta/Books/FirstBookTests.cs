using Game.Tests.Battle;

namespace Game.Tests.Meta;

/// <summary>Each of the books that a player starts with acts in the real battle.</summary>
public sealed class FirstBookTests : SkillBench
{
    private const int Fists = 1300;

    [Theory]
    [InlineData(13, 0)]
    [InlineData(57, 1)]
    [InlineData(58, 2)]
    [InlineData(59, 3)]
    public void It_adds_damage(int book, int slot) => ProveBook(book, Fists, () => Fire(slot));

    [Theory]
    [InlineData(75)]
    [InlineData(83)]
    public void It_shoots_after_enough_attacks(int book)
    {
        var dealt = 0.0;
        ProveBook(book, Fists, seconds: 2, measure: () => dealt, provoke: () =>
        {
            dealt = 0;
            Hero.hurtUnitEvent += hit => dealt += hit.isHurtSource(UnitHurtSource.Book) ? hit.change : 0;
            for (var i = 0; i < 10; i++)
                Hero.triggerOnAttack(Hero.findNearestTarget()!);
        });
    }

    [Fact]
    public void It_strengthens_normal_hits()
    {
        var dealt = 0.0;
        ProveBook(9, Fists, measure: () => dealt, provoke: () =>
        {
            dealt = 0;
            Hero.hurtUnitEvent += hit => dealt += hit.normal ? hit.realChange : 0;
        });
    }

    [Fact]
    public void A_step_back_strengthens_a_hit() => ProveBook(39, Fists, () => Hero.triggerBackStart());

    [Theory]
    [InlineData(24, BattleProperty.Health)]
    [InlineData(137, BattleProperty.CritChance)]
    public void It_raises_a_property(int book, string property) =>
        ProveBook(book, Fists, seconds: 0.1f, measure: () => book == 24 ? Hero.ins.maxHealth : Hero.getProperty(property));

    [Theory]
    [InlineData(22)]
    [InlineData(29)]
    public void It_leaves_him_more_health_after_the_next_wave_began(int book) =>
        ProveBook(book, Fists, seconds: 0, measure: static () => Hero.ins.currentHealth, provoke: () =>
        {
            Hero.ins.setCurrentHealth(Hero.ins.maxHealth / 2);
            PlayUntil(() => Fight.battleStatus != BattleStatus.WaveStay);
            PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
            for (var blow = 0; blow < 5; blow++) // he dodges some
                new UnitHurtParameters { targetUnit = Hero, sourceUnit = Hero.findNearestTarget(), change = -100 }.hurt();
        });
}
