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
    [Fact]
    public void On_his_way_to_the_next_place_he_wears_what_he_wore_before()
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.canAttack);
        var before = LooksOf(Hero.heroNode.sa!);
        Hero.enterChangeBgState();
        PlayUntil(() => !Hero.visible);
        Assert.Contains(
            Main.battleScene.heroNode.childrenArray.OfType<SkeletonAnimation>(), figure => figure.visible && LooksOf(figure).SequenceEqual(before));

        static List<string?> LooksOf(SkeletonAnimation figure) =>
            [.. new[] { "Rweapon", "hat", "cloth" }.Select(slot => figure.state.FindSlot(slot)?.Attachment)];
    }
}
