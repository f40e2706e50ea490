namespace Game.Tests.Battle;

public sealed class HeroNodeTests : BattleTest
{
    [Fact]
    public void A_new_shadow_leaves_the_hero_the_figure_that_an_old_one_gave_back()
    {
        EnterAs(SamplePlayer.Mid);
        var shadow = Main.popHeroNode(Hero, "Shadow");
        Hero.parentNode.addChild(shadow);
        var figure = shadow.sa;
        Hero.heroNode.sa!.removeFromParent();
        Main.pushHeroNode(shadow);
        Frames(1);
        for (var tries = 0; tries < 5 && Hero.heroNode.sa != figure; tries++)
            Hero.heroNode.reloadSa();
        Assert.Same(figure, Hero.heroNode.sa);

        Assert.Same(shadow, Main.popHeroNode(Hero, "Shadow"));
        Assert.Same(Hero.heroNode, figure!.parent);
    }
}
