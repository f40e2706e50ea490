using EquipmentUI;

namespace Game.Tests.Meta;

public sealed class WardrobeTests : GameTest
{
    private const int Fox = 20001;
    private const int Crane = 20003;

    private HeroEquipMainNode Page => Main.uiNode.equipNode;

    private string? FigureWears => Page.heroSaNode.animeNode.skinConfig?.Basic?.Sa;

    [Fact]
    public void A_costume_tried_on_shows_on_the_figure_only_and_in_battle_once_it_is_bought()
    {
        EnterAs(SamplePlayer.Mid);
        Give("gem", 5000);
        Main.uiNode.eduTab = EduTab.Equipment;
        Play(1);
        Tap(Page.tabBtn2);
        Play(0.5f);
        Tap(Page.vanityNode.tabList2.GetItem(0)!);
        Play(0.5f);
        var (card, fox) = ((VanityCellNode)Page.vanityNode.list.GetItem(0)!, Hub.vanityDataRoot!.getData(Fox)!);
        var hero = Main.battleObject.hero!;

        Tap(card.node.iconNode);
        Assert.Equal("hero30", FigureWears);
        Assert.Null(hero.ins.getVanityIns(Fox));
        Assert.All(Hub.heroData.vanities.Values, static outfit => Assert.Null(outfit.skin));

        Tap(card.node.btn);
        var shop = Open<VanityBuyWindow>();
        Play(1);
        var (gems, power) = (Hub.totalGem, hero.power);
        Tap(shop.viewNode.halfOffBtn);
        Assert.Equal(gems - 600, Hub.totalGem);
        Assert.NotNull(hero.ins.getVanityIns(Fox)!.skinIns);

        Play(1);
        Assert.True(hero.power > power);
        Tap(card.node.btn);
        Assert.False(fox.equiped);
        Assert.Null(hero.ins.getVanityIns(Fox)!.skinIns);
        Assert.NotEqual("hero30", FigureWears);
    }

    [Fact]
    public void An_earned_offer_lights_the_dot_when_it_can_be_paid_and_until_it_is_seen()
    {
        var hub = SamplePlayer.Mid.LoadHub();
        var root = hub.vanityDataRoot!;
        hub.costResource(Resource.Gem, hub.totalGem);
        hub.unlockAllVanityHalfCost();
        root.readHalfCostVanityIds.Clear();
        Assert.Equal((true, false), (root.getData(Fox)!.isHalfCost, root.getData(Crane)!.isHalfCost));

        hub.addGem(599);
        Assert.False(root.showHalfCostRedPoint);
        hub.addGem(1);
        Assert.True(root.showHalfCostRedPoint);
        hub.checkVanityHalfCostRedPoint([root.getData(Fox)!]);
        hub.addGem(1);
        Assert.False(root.showHalfCostRedPoint);
    }
}
