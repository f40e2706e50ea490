/*
 * Follows costumes from trying on to buying, wearing and hiding, and checks the half-price offer
 * and its dot. Three tests work through the wardrobe page, which OpenWardrobe brings up after
 * EnterAs; the last uses a loaded hub alone. They compare the figure on the page with the hero in
 * battle, since the two can differ: skinIns tells whether a costume is seen, existCap whether it
 * works.
 */
using EquipmentUI;

namespace Game.Tests.Meta;

public sealed class WardrobeTests : GameTest
{
    private const int Fox = 20001;
    private const int Crane = 20003;

    private HeroEquipMainNode Page => Main.uiNode.equipNode;

    /// <summary>
    /// Gives null when the figure has no skin configuration.
    /// </summary>
    private string? FigureWears => Page.heroSaNode.animeNode.skinConfig?.Basic?.Sa;

    [Fact]
    public void A_costume_tried_on_shows_on_the_figure_only_and_in_battle_once_it_is_bought()
    {
        EnterAs(SamplePlayer.Mid);
        Give("gem", 5000);
        OpenWardrobe();
        var (card, fox) = ((VanityCellNode)Page.vanityNode.list.GetItem(0)!, Hub.vanityDataRoot!.getData(Fox)!);
        var hero = Main.battleObject.hero!;

        // Trying on changes the figure alone: neither the hero in battle nor the hero data gets a
        // skin.
        Tap(card.node.iconNode);
        Assert.Equal("hero30", FigureWears);
        Assert.Null(hero.ins.getVanityIns(Fox));
        Assert.All(Hub.heroData.vanities.Values, static outfit => Assert.Null(outfit.skin));

        Tap(card.node.btn);
        var shop = Open<VanityBuyWindow>();
        Play(1);
        Assert.False(shop.viewNode.btn.IsShown); // nobody pays the full price any more
        // Read before the purchase, as both the price of 600 and the gain in power are measured
        // against it.
        var (gems, power) = (Hub.totalGem, hero.power);
        Tap(shop.viewNode.halfOffBtn);
        Assert.Equal(gems - 600, Hub.totalGem);
        Assert.NotNull(hero.ins.getVanityIns(Fox)!.skinIns);

        Play(1);
        Assert.True(hero.power > power);
        Tap(card.node.btn);
        Assert.False(fox.equiped);
        // Taking the costume off removes its skin, but the hero keeps the instance of the owned
        // costume.
        Assert.Null(hero.ins.getVanityIns(Fox)!.skinIns);
        Assert.NotEqual("hero30", FigureWears);
    }

    [Fact]
    public void A_second_hand_costume_is_on_sale_here_while_its_event_runs()
    {
        // The week is set before entering, so the player arrives while the event is not running.
        SetWeek(4);
        EnterAs(SamplePlayer.Mid);
        OpenWardrobe();
        var card = Page.vanityNode.list.Children.OfType<VanityCellNode>().Last().node;
        Assert.Equal((false, true, "活動已結束"), (card.btn.IsShown, card.channelBtn.IsShown, card.timeLabel.Text));

        Skip(TimeSpan.FromDays(7));
        TurnCalendar();
        Play(1.5);
        // The card was fetched before the leap, so the open page must update it in place.
        Assert.Equal((true, false), (card.btn.IsShown, card.channelBtn.IsShown));
        Assert.StartsWith("限時", card.timeLabel.Text);
    }

    [Fact]
    public void A_hidden_costume_is_no_longer_seen_but_still_works()
    {
        EnterAs(SamplePlayer.Mid);
        Hub.gainVanity(Hub.vanityDataRoot!.getData(Fox)!);
        OpenWardrobe();
        var card = (VanityCellNode)Page.vanityNode.list.GetItem(0)!;
        Tap(card.node.btn);
        var worn = Main.battleObject.hero!.ins.getVanityIns(Fox)!;
        Assert.Equal(("hero30", true, true), State());

        Tap(card.node.hideBtn);
        // Closing the question instead of confirming must leave everything as it was.
        Open<SimpleAlertWindow>().CloseBtnEvent();
        Play(0.5);
        Assert.Equal(("hero30", true, true), State());
        Tap(card.node.hideBtn);
        Confirm("隱藏當前穿戴的【");
        Assert.Equal((false, true), (State().Seen, State().Works));
        Assert.NotEqual("hero30", FigureWears);
        Assert.True(card.node.hideBtn.Selected);

        Play(0.5);
        // Showing the costume again needs no confirmation, unlike hiding it.
        Tap(card.node.hideBtn);
        Assert.Equal(("hero30", true, true), State());

        (string? Figure, bool Seen, bool Works) State() => (FigureWears, worn.skinIns != null, worn.existCap);
    }

    [Fact]
    public void An_earned_offer_lights_the_dot_when_it_can_be_paid_and_until_it_is_seen()
    {
        var hub = SamplePlayer.Mid.LoadHub();
        var root = hub.vanityDataRoot!;
        hub.costResource(Resource.Gem, hub.totalGem);
        hub.unlockAllVanityHalfCost();
        // Forgets which offers were already seen, for a seen offer no longer lights the dot.
        root.readHalfCostVanityIds.Clear();
        Assert.Equal((true, false), (root.getData(Fox)!.isHalfCost, root.getData(Crane)!.isHalfCost));

        // The offer costs 600, so 599 gems leave the dot dark and the next one lights it.
        hub.addGem(599);
        Assert.False(root.showHalfCostRedPoint);
        hub.addGem(1);
        Assert.True(root.showHalfCostRedPoint);
        hub.checkVanityHalfCostRedPoint([root.getData(Fox)!]);
        // One more gem has the dot worked out again, and the seen offer must not light it a second
        // time.
        hub.addGem(1);
        Assert.False(root.showHalfCostRedPoint);
    }

    /// <summary>
    /// Each step waits for the page before the next tap. Afterwards the first card of the list is
    /// the Fox costume.
    /// </summary>
    private void OpenWardrobe()
    {
        Main.uiNode.eduTab = EduTab.Equipment;
        Play(1);
        Tap(Page.tabBtn2);
        Play(0.5f);
        Tap(Page.vanityNode.tabList2.GetItem(0)!);
        Play(0.5f);
    }
}
