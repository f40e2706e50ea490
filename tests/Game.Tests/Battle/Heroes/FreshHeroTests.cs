namespace Game.Tests.Battle;

/// <summary>Some books work only for a hero who is unhurt or in danger. What tells his strength doesn't follow that.</summary>
public sealed class FreshHeroTests : GameTest
{
    [Fact]
    public void A_wound_changes_neither_his_power_nor_his_card()
    {
        EnterAs(SamplePlayer.Late);
        var hero = Fight.hero;
        var (attack, power, card) = (hero.ins.attack, hero.power, hero.CardValues);
        hero.ins.setCurrentHealth(0.5 * hero.ins.maxHealth);
        PlayUntil(() => hero.ins.attack < attack);
        hero.setPowerDirty();
        Frames(1);
        Assert.Equal((power, card), (hero.power, hero.CardValues));
    }
}
