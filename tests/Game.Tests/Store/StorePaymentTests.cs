/*
 * Checks purchases from the price to the delivered goods in a running game entered as a mid-game
 * player. Most tests buy through Buy, which takes the item's current price, and compare counts and
 * resources from before and after. Purchases paid with a tea break finish later, so isPurchasing
 * tells whether one is under way. The remaining tests cover pop-up offers and the badge for chest
 * keys.
 */
namespace Game.Tests.Store;

public sealed class StorePaymentTests : GameTest
{
    private const int SilverChest = 2, TeaGems = 3000, TeaGold = 3010, Iron = 3012, LuckyBag = 6078;

    public StorePaymentTests() => EnterAs(SamplePlayer.Mid);

    [Theory]
    [InlineData(49, 0)]
    [InlineData(50, 1)]
    public void Exactly_enough_gems_buy(int gems, int bought)
    {
        // Empties the purse first, so that the amount given is the whole of it. At a price of 50,
        // 49 gems must buy nothing and leave no purchase hanging, while 50 buy 1000 iron and leave
        // none.
        Hub.costResource(Resource.Gem, Hub.totalGem);
        Give("gem", gems);
        var iron = Hub.totalIron;
        var item = Buy(Iron);
        Assert.Equal((bought, false), (item.totalPurchaseCount, item.isPurchasing));
        Assert.Equal((gems - 50 * bought, iron + 1000 * bought), (Hub.totalGem, Hub.totalIron));
    }

    [Fact]
    public void A_bag_of_luck_pays_gold_within_the_range_on_its_label()
    {
        var (gold, goods) = (Hub.totalGold, Hub.storeDataRoot.datas[LuckyBag].reward[0]);
        var usual = goods.luckyBox!.getCount(Hub.chapterData!.maxStage);
        Assert.Equal(1, Buy(LuckyBag).totalPurchaseCount);
        Assert.InRange(Hub.totalGold - gold, usual / 2, usual * 5);
    }

    [Fact]
    public void One_tea_break_pays_for_the_first_item_only()
    {
        Play(1);
        var (first, second) = (Buy(TeaGems), Buy(TeaGold));
        // Asks for the first item again while its break is still running. Neither this nor the
        // second item may join in, so the counts end at 1 and 0 instead of 2 and 1.
        Buy(TeaGems);
        Assert.Equal((true, false), (first.isPurchasing, second.isPurchasing));
        PlayUntil(() => !first.isPurchasing);
        Assert.Equal((1, 0), (first.totalPurchaseCount, second.totalPurchaseCount));
    }

    [Fact]
    public void A_fault_while_a_chest_is_sold_leaves_the_back_key_alive()
    {
        Play(1);
        Hub.buyStoreItemExtraRewardEvent += static (_, _) => throw new InvalidOperationException();
        var chest = Hub.storeDataRoot.datas[SilverChest];
        // The exception has to reach the caller, and yet the sale must not leave input blocked
        // behind it; the back key opening its window shows that it still works.
        Assert.Throws<InvalidOperationException>(() => Hub.onBuyStoreItemSucc(chest, chest.cost));
        Frames(1);
        Press(Key.Escape);
        Assert.IsType<BattleAlertWindow>(Top);
    }

    [Fact]
    public void A_feature_that_has_opened_puts_its_pack_on_sale()
    {
        var store = Hub.storeDataRoot;
        StoreItemData?[] packs = [store.battleAdsPack, store.speedUpPack, store.lwstPack];
        Assert.All(packs, static pack => Assert.False(pack!.cost.limit.inCooldown));
    }

    [Fact]
    public void Offers_pop_up_with_a_fine_piece_until_he_has_silenced_them()
    {
        Play(1);
        Main.activateEducationPack();
        var window = Open<PackPushWindow2>();
        Tap(window.viewNode.noPopBtn);
        window.CloseBtnEvent();
        PlayUntil(() => Top == null);

        // Ends the running offers, so the next activation has something to put on sale again. They
        // must return without a window, as silencing stops the pop-up and not the sale.
        Hub.storeDataRoot.educationPackDataList.ForEach(static pack => pack.cost.limit.inactivate());
        Main.activateEducationPack();
        Play(1);
        Assert.Null(Top);
        Assert.All(Hub.storeDataRoot.educationPackDataList, static pack => Assert.False(pack.cost.limit.inCooldown));
    }

    [Fact]
    public void A_key_lights_the_chest_badge_until_he_looks()
    {
        // Clears whatever the badge showed for the sample player's keys, so that the next key
        // alone decides.
        Hub.checkStoreChestKeyRedPoint();
        Give("key4", 1);
        Assert.True(Hub.storeDataRoot.shouldShowChestCostRedPoint(Resource.Key4));
        Hub.checkStoreChestKeyRedPoint();
        // A subscriber can veto the change of the badge by answering false, and then a new key
        // leaves it dark.
        Hub.storeDataRoot.chestKeyRedPointStatusCanChangeEvent += question => question.result = false;
        Give("key4", 1);
        Assert.False(Hub.storeDataRoot.showChestKeyRedPoint);
    }

    /// <summary>
    /// Returns the item at once, even if its purchase is still running, so a test can follow its
    /// state afterwards.
    /// </summary>
    private static StoreItemData Buy(int id)
    {
        var item = Hub.storeDataRoot.datas[id];
        Hub.buyStoreItem(item, item.getCurCost(Hub));
        return item;
    }
}
