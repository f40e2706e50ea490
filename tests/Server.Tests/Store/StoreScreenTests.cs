/*
 * Operates the store by tapping its tabs, cards and windows, and compares the prices and limits
 * shown with what is charged and delivered. Enter starts a sample player and Show clears the
 * screen, opens a page and scrolls to a shelf; CardOf then finds an item's card on that page. Draw
 * and PayAtTill finish a chest or a money purchase, and CloseWindows makes room for the next tap.
 * Since CardOf searches the current page, the page must be shown first.
 */
using StoreUI;

namespace Server.Tests;

/// <summary>The store's tab, used by taps.</summary>
public sealed class StoreScreenTests : GameTest
{
    private const int SilverWeapons = 2, GoldWeapons = 4, DailyGems = 3001, TeaForGold = 3010, DailyIron = 3012, WeeklyPack = 4010, Pills = 4022, Focus = 4027, Points = 4028, Card = 1300;

    private static StoreMainNode Screen => Main.uiNode.storeNode;

    private static StoreDataRoot Store => Hub.storeDataRoot;

    [Fact]
    public void The_first_silver_weapon_chest_holds_the_plain_sword_unless_ten_are_opened()
    {
        Enter(StoreMainNode.ChestPageIndex);
        Give("gem", 1000);
        var card = CardOf<StoreItemNode10>(SilverWeapons);
        Assert.Equal(2100, Draw(card.purchaseBtn1).Single().rewardId);

        var drawnByServer = 0;
        // Added after the first draw, so the count covers the second one and proves that its
        // content was drawn by the server.
        Hub.openChectSuccAction += (_, _) => drawnByServer++;
        Draw(card.purchaseBtn2);
        Assert.Equal(1, drawnByServer); // the first one for a key is not the sword again

        // Price, count and kind of cost are noted before the tap, because the button may show
        // other values once the draw has been paid.
        var (gems, shown) = (Hub.totalGem, card.purchaseBtn3.currCostCount);
        var (count, inKeys) = (card.purchaseBtn3.finalPurchaseCount, card.purchaseBtn3.curCost.isKeyCost);
        Assert.Equal(count, Draw(card.purchaseBtn3).count);
        // Paid with keys, the gems stay as they were; paid with gems, exactly the price shown is
        // gone.
        Assert.Equal(inKeys ? gems : gems - shown, Hub.totalGem);
    }

    [Fact]
    public void Ten_draws_cost_what_is_shown_and_pay_the_guarantee_at_its_mark()
    {
        Enter(StoreMainNode.ChestPageIndex);
        Give("gem", 6000);
        // A rate of 0.8 turns 3000 into 2400, so the 6000 gems given cover both draws of ten, 4800
        // together.
        Store.datas[GoldWeapons].otherItemData!.updateDazeGemRate(0.8f);
        var card = CardOf<StoreItemNode10>(GoldWeapons);
        var (bar, gems) = (card.guaranteeNode.progressBar, Hub.totalGem);
        Assert.Equal((14, 30), (bar.Value, bar.Max));
        Assert.Equal(("2.40K", "3.00K"), (card.purchaseBtn2.titleLabel.Text, card.purchaseBtn2.originCostLabel.Text));

        // The bar goes from 14 to 24, short of the mark at 30, so no equipment may be among the
        // extras. The second ten reach 34, pass the mark, and the next one stands at 60.
        Assert.DoesNotContain(Draw(card.purchaseBtn2).extraReward!, IsEquipment); // only the ticket of the 20th
        Assert.Equal((24, gems - 2400), (bar.Value, Hub.totalGem));
        Assert.Contains(Draw(card.purchaseBtn2).extraReward!, IsEquipment);
        Assert.Equal((34, 60), (bar.Value, bar.Max));

        static bool IsEquipment(SimpleRewardConfig one) => one.rewardType == SimpleRewardType.Equipment;
    }

    [Fact]
    public void A_double_click_opens_one_chest_and_complains_of_no_other()
    {
        Enter(StoreMainNode.ChestPageIndex);
        Give("gem", 1000);
        var button = CardOf<StoreItemNode10>(GoldWeapons).purchaseBtn1;
        // Without an answer the first order stays open, so the second tap surely falls into it.
        // Once the fault is lifted, the one chest arrives.
        using var line = LineFor(HttpUtils.Instance!.svrOrderInstGetRequest, Fault.Silence);
        // Clears earlier messages, so that the null below speaks for these two taps.
        ForgetToast();
        Tap(button);
        Tap(button);
        Assert.Null(Told);
        line.FaultyCall = null;
        Assert.Single(Received());
    }

    [Fact]
    public void A_wish_is_kept_when_its_window_closes_and_a_second_tap_takes_it_back()
    {
        Enter(StoreMainNode.ChestPageIndex);
        foreach (var isWished in new[] { true, false })
        {
            Tap(CardOf<StoreItemNode10>(GoldWeapons).wishNode);
            var window = Open<WishWindow>();
            // The same entry is tapped in both rounds: the first sets the wish, the second clears
            // it, which leaves null.
            Tap(window.viewNode.rewardList.GetChildAt(1));
            Tap(window.viewNode.confirmBtn);
            PlayUntil(() => Top == null);
            Assert.Equal(isWished ? window.equipmentList[1] : null, Hub.getWishEquipment(Store.datas[GoldWeapons]));
        }
    }

    [Fact]
    public void A_daily_offer_stays_sold_out_over_a_restart_and_returns_tomorrow()
    {
        Enter(StoreMainNode.ShopPageIndex);
        Tap(CardOf<StoreItemNode9>(DailyGems).btn);
        PayAtTill(DailyGems);

        // A return on the same day finds the button on index 1, sold out, and a return after a day
        // finds it on 0.
        foreach (var (away, soldOut) in new[] { (TimeSpan.Zero, 1), (TimeSpan.FromDays(1), 0) })
        {
            ComeBack(away);
            Show(StoreMainNode.ShopPageIndex);
            Assert.Equal(soldOut, CardOf<StoreItemNode9>(DailyGems).btn.isCooldown.SelectedIndex);
            if (soldOut == 1)
                Tells("商品已售罄，請等待刷新", () => Tap(CardOf<StoreItemNode9>(DailyGems).btn));
        }

        Tap(CardOf<StoreItemNode9>(DailyGems));
        Open<TillWindow>();
    }

    [Fact]
    public void A_card_pays_once_a_day()
    {
        Enter(StoreMainNode.PackPageIndex);
        var gems = Hub.totalGem;
        Tap(CardOf<StoreItemNode11>(Card).btn);
        PayAtTill(Card);
        // The amounts are totals since the purchase, not per round: 50 on the first day, 100 from
        // the second, and the last return on that same day adds nothing.
        foreach (var (away, paid) in new[] { (TimeSpan.Zero, 50), (TimeSpan.FromDays(1), 100), (TimeSpan.Zero, 100) })
        {
            Play(3);
            ComeBack(away);
            Play(4);
            Assert.Equal(gems + paid, Hub.totalGem);
        }
    }

    [Fact]
    public void A_pack_earns_the_first_gift_which_lights_its_tab_and_is_taken_once()
    {
        Enter(StoreMainNode.PackPageIndex, shelf: 1);
        Tap(CardOf<StoreItemNode4>(WeeklyPack).btn);
        Tap(Open<PackPushWindow>().viewNode.purchaseBtn);
        PayAtTill(WeeklyPack);
        // Buying any pack was enough to earn the first gift, and the dot on the first tab has to
        // point to it.
        Assert.True(Screen.tabBtns[Screen.tabDataList[0]].redPointObj.isRedPoint);

        CloseWindows();
        // Counted after the pack's windows are closed, so that iron from the pack itself is not
        // mistaken for the gift's 1000.
        var iron = Hub.resourceCount(Resource.Iron);
        Tap(Screen.packPageNode!.firstPayBtn);
        Tap(Open<FirstPayWindow>().viewNode.confirmBtn);
        Open<RewardWindow>();
        Assert.Equal((iron + 1000, false), (Hub.resourceCount(Resource.Iron), Screen.packPageNode.firstPayBtn.Visible));
    }

    [Fact]
    public void The_purchase_window_shows_the_discount_that_is_charged()
    {
        Enter(StoreMainNode.ShopPageIndex, shelf: 1);
        // The day's first price of 50 becomes 40 at a rate of 0.8, and the card must then show the
        // second price of 75 as 60.
        Store.datas[DailyIron].updateDazeGemRate(0.8f);
        var gems = Hub.totalGem;
        Tap(CardOf<StoreItemNode>(DailyIron));
        var window = Open<StorePurchaseWindow>().viewNode;
        Assert.EndsWith("/40", window.resourceLabel.Text);
        Tap(window.btn);
        Assert.Equal(gems - 40, Hub.totalGem);
        Assert.Equal("60", CardOf<StoreItemNode>(DailyIron).btn.countLabel.Text);
    }

    [Fact]
    public void At_midnight_the_open_shop_returns_to_the_first_price_of_the_day()
    {
        Enter(StoreMainNode.ShopPageIndex, shelf: 1);
        Tap(CardOf<StoreItemNode>(DailyIron));
        Tap(Open<StorePurchaseWindow>().viewNode.btn);
        CloseWindows();
        var card = CardOf<StoreItemNode>(DailyIron);
        Assert.Equal(("75", "今日剩餘：2/3次"), (card.btn.countLabel.Text, card.descLabel.Text));

        Skip(TimeSpan.FromDays(1));
        Play(3);
        // The card is fetched again, so that the check reads what now stands on the page.
        card = CardOf<StoreItemNode>(DailyIron);
        Assert.Equal(("50", "今日剩餘：3/3次"), (card.btn.countLabel.Text, card.descLabel.Text));
    }

    [Theory]
    [InlineData(Points)]
    [InlineData(Focus)]
    [InlineData(Pills)]
    public void Nobody_pays_for_what_he_can_no_longer_spend(int item)
    {
        Enter(StoreMainNode.ShopPageIndex, shelf: 2);
        // The card may lie outside the visible part of the list, where a tap would not reach it.
        Screen.curPageNode!.list.Scroll!.ScrollTo(CardOf<StoreItemNode>(item));
        Tap(CardOf<StoreItemNode>(item));
        // Shows that the item can be bought at first, so the later refusal must come from the
        // upgrades.
        Open<StorePurchaseWindow>();
        CloseWindows();

        // Brings everything these items are spent on to its highest level: first the breakthrough,
        // then each book, which has to be unlocked and owned before it can be raised by the levels
        // it still lacks.
        Hub.upgradeBreakthrough(Hub.breakthroughData.energyUpgradeData.maxLevel, replace: true);
        foreach (var book in Hub.bookDataRoot.dataList)
        {
            Hub.unlockBook(book.id);
            Hub.gainBook(book);
            Hub.upgradeBook(book, book.upgradeData.maxLevel - book.level);
        }

        CloseWindows();
        Tells("這個你已經用不上了，老賒不好意思收錢。", () => Tap(CardOf<StoreItemNode>(item)));
        Assert.Null(Top);
    }

    [Fact]
    public void An_empty_shelf_is_refreshed_at_once_and_can_be_refreshed_again()
    {
        Enter(StoreMainNode.DashuPageIndex);
        Give("honor", 100);
        var (shelf, honor) = (Store.MerchantShelf!, Hub.totalHonor);
        Assert.Equal(7, shelf.itemList.Count); // the stage has opened the seventh slot
        // Empties the shelf and announces it, so the page shows the empty shelf before the refresh
        // is tapped.
        shelf.clearItem();
        shelf.invokeRefreshItemEvent();
        foreach (var price in new[] { 20, 40 })
        {
            Tap(((StoreDashuModuleNode)Screen.curPageNode!.moduleNodeList[0]).refreshBtn);
            Tap(Open<StoreRefreshConfirmWindow>().viewNode.btn2);
            Assert.Equal(7, shelf.itemList.Count);
            // The expected sum is carried on from round to round: 100 more than before, then 20
            // less, then another 40 less.
            Assert.Equal(honor -= price, Hub.totalHonor, tolerance: 3); // the battle goes on earning
            Play(1);
        }

        var gems = Hub.totalGem;
        Screen.curPageNode!.list.Scroll!.SetPos(0, 1000);
        // Seven slots are open, so index 7 is the closed eighth. Its button costs 200 gems and
        // brings one more item.
        Tap(((StoreSlotNode)((StoreDashuModuleNode)Screen.curPageNode.moduleNodeList[0]).list.GetChildAt(7)).btn);
        Assert.Equal((8, gems - 200), (shelf.itemList.Count, Hub.totalGem));
    }

    [Fact]
    public void A_refresh_exchanges_the_goods_when_it_takes_the_price_and_then_turns_the_cards()
    {
        Enter(StoreMainNode.DashuPageIndex);
        Give("honor", 100);
        var (shelf, honor, isNew) = (Store.MerchantShelf!, Hub.totalHonor, false);
        shelf.refreshItemEvent += _ => isNew = true;
        var page = (StoreDashuModuleNode)Screen.curPageNode!.moduleNodeList[0];
        Tap(page.refreshBtn);
        Tap(Open<StoreRefreshConfirmWindow>().viewNode.btn2);
        // Checked straight after the tap, with no time played in between: price and goods must
        // change together, so that leaving during the animation cannot part them.
        Assert.True(isNew);
        Assert.Equal(honor - 20, Hub.totalHonor, tolerance: 3); // the battle goes on earning
        Play(1);
        // After the cards have turned, they must show the shelf's items in the shelf's order.
        Assert.Equal(shelf.itemList, page.itemNodeList.Select(static card => card.itemData));
        Tap(page.itemNodeList[0]);
        Open<StorePurchaseWindow>();
    }

    [Fact]
    public void A_slate_waits_in_the_mailbox_until_he_uses_it_at_the_shelf_and_halves_prices_until_the_refresh()
    {
        Enter(StoreMainNode.DashuPageIndex);
        Give("getProp121", 1);
        var (shelf, button) = (Store.MerchantShelf!, ((StoreDashuModuleNode)Screen.curPageNode!.moduleNodeList[0]).mailClaimBtn);
        // The slate has arrived but changes nothing yet; the button is the sign that it can be
        // used.
        Assert.Equal((false, true), (shelf.isHalfCost, button.Visible));

        Tap(button);
        Assert.Equal((true, false), (shelf.isHalfCost, button.Visible));

        var item = shelf.itemList[0];
        // The window stays open through the refresh, and its label must follow from the halved
        // price to the full one.
        var price = Open(new StorePurchaseWindow(item, item.cost)).viewNode.resourceLabel;
        Hub.refreshDashuModule(shelf);
        Assert.False(item.isHalfCost);
        Assert.EndsWith($"/{ObjectConvert.toMPString(item.PriceOf(item.cost))}", price.Text);
    }

    [Fact]
    public void The_dot_on_a_tab_leads_to_the_shelf_that_calls_him()
    {
        Enter(StoreMainNode.ShopPageIndex);
        // This shelf lies out of reach at first. When the dot of the gem shelf is locked, tapping
        // the tab again must scroll to the next shelf whose dot is lit.
        Assert.False(IsMeantForTaps(CardOf<StoreItemNode>(TeaForGold).btn));
        var gems = Screen.tabDataList[StoreMainNode.ShopPageIndex].moduleList[0];
        Main.redPointManager.getRedPointObj(RedPointKey.StoreModule + gems.id).isLocked = true; // as if he had taken the free ones

        Tap(Screen.tabList.GetChildAt(StoreMainNode.ShopPageIndex));

        Assert.True(IsMeantForTaps(CardOf<StoreItemNode>(TeaForGold).btn));
    }

    [Fact]
    public void Who_lacks_tickets_is_led_to_their_shelf_and_the_gem_counter_to_the_gems()
    {
        Enter(StoreMainNode.ChestPageIndex);
        Tap(Main.topResourceNode2);
        Assert.Same(Screen.shopPageNode, Screen.curPageNode);

        // Announces the lack of tickets directly instead of spending them; confirming leads to a
        // store window whose first item is the one wanted.
        Main.ResourceNotEnough(Resource.TrialEnergy);
        Confirm("是否前往商店購買");
        Tap(Open<StoreWindow>().viewNode.pageNode.moduleNodeList[0].itemNodeList[0]);
        Tap(Open<StorePurchaseWindow>().viewNode.btn);
        Assert.Equal(1, Store.limitTabList!.moduleList[0].itemList[0].totalPurchaseCount);
    }

    /// <summary>
    /// Single throws if the item is missing from the current page or stands there twice, and the
    /// cast throws if its card is of another kind, so a wrong page fails here at once.
    /// </summary>
    private static T CardOf<T>(int item) where T : BaseStoreItemNode => (T)Screen.curPageNode!.moduleNodeList
        .SelectMany(static shelf => shelf.itemNodeList).Single(card => card.itemData.id == item);

    private void Enter(int page, int shelf = 0)
    {
        LaunchAs(SamplePlayer.Mid);
        Show(page, shelf);
    }

    private void Show(int page, int shelf = 0)
    {
        // Gives the windows that come up after a start time to appear, so they can be closed
        // before the tabs are tapped.
        Play(2);
        CloseWindows();
        Tap(Main.uiNode.storeTabBtn);
        Tap(Screen.tabList.GetChildAt(page));
        Play(1);
        Screen.curPageNode!.list.ScrollToItem(shelf, atStart: true);
        Frames(1);
    }

    private void CloseWindows()
    {
        // Closing one window can bring up another that was waiting. The loop therefore plays on
        // before each look and ends when nothing has appeared.
        for (Play(1); Top != null; Play(1))
            PopupManager.Instance.HideAllWindow();
    }

    private void PayAtTill(int item)
    {
        Tap(Open<TillWindow>().viewNode.takeBtn);
        // Waits for a count of exactly 1, so it serves for the first purchase of an item alone.
        PlayUntil(() => Store.datas[item].totalPurchaseCount == 1);
    }

    private SimpleRewardListConfig Draw(StoreItemPurchaseButton button)
    {
        Tap(button);
        // Larger draws ask for confirmation first, and without it the draw would not go on.
        if (button.finalPurchaseCount > 20)
            Confirm("確定要花費");
        return Received();
    }

    private SimpleRewardListConfig Received()
    {
        // Waits for the chest animation and lets a tea break or an alert pass. Top may also be
        // null here, which the next line requires: any other window would cover the chest.
        PlayUntil(() => Main.inStoreAni && Top is not (TeaBreakWindow or SimpleAlertWindow));
        Assert.Null(Top); // the window of a clan task waits
        PlayUntil(() => Top is RewardWindow or EquipmentSwapRewardWindow);
        // A single piece has a window of its own and is wrapped in a list, so callers can treat
        // both cases alike. The reward is read before the windows are closed.
        var drawn = Top is EquipmentSwapRewardWindow single ? [single.firstReward] : ((RewardWindow)Top!).reward; // a great piece soon covers it
        CloseWindows();
        return drawn;
    }
}
