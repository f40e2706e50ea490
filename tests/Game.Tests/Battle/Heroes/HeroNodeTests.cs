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
    public void He_leaps_to_the_next_place_in_his_clothes()
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.canAttack);
        var before = ClothesOf(Hero.heroNode.sa!);
        Hero.enterChangeBgState();
        PlayUntil(() => !Hero.visible);
        Assert.Contains(
            Main.battleScene.heroNode.childrenArray.OfType<SkeletonAnimation>(), figure => figure.visible && ClothesOf(figure).SequenceEqual(before));

        static List<string?> ClothesOf(SkeletonAnimation figure) =>
            [.. new[] { "hat", "cloth", "bootL" }.Select(slot => figure.state.FindSlot(slot)?.Attachment)];
    }
}
