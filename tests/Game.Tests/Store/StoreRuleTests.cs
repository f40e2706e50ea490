/*
 * Checks the rules of the store's data without opening a window: prices, limits, guarantees,
 * wishes and the travelling merchant's shelf. Item swaps the store table for a single row, while
 * tests that need real goods use the tables of the mid-game player. Time passes through Tick,
 * which moves the clock and then updates the store by hand. SaveAndLoad sends the state through
 * JSON, so what is read after it has been restored and not just remembered.
 */
namespace Game.Tests.Store;

public sealed class StoreRuleTests : GameTest
{
    private readonly EducationData hub;

    public StoreRuleTests() => hub = SamplePlayer.Mid.LoadHub();

    /// <summary>
    /// Asked of the handler at each use, because Item and SaveAndLoad load the store again in the
    /// middle of a test.
    /// </summary>
    private static StoreDataRoot Store => StoreDataHandler.Instance.dataRoot;

    /// <summary>
    /// In the first row two pieces cost 2 x 100, halved to 100 and then cut by the gem rate of 0.8
    /// to 80. The rate touches gem prices alone: honor stays at 100, and the gold row does not drop
    /// to nothing with a rate of 0.
    /// </summary>
    [Theory]
    [InlineData("""{"resourceType":"gem","cost":100}""", true, 0.8f, 2, 80)]
    [InlineData("""{"resourceType":"honor","cost":100}""", false, 0.8f, 1, 100)]
    [InlineData("""{"resourceType":"gold","cost":5,"multiplyStage":true,"costExtra":10,"costRate":2}""", false, 0, 1, 50)]
    public void A_price_follows_stage_number_and_discounts(string cost, bool half, float gemRate, int count, double expected)
    {
        var item = Item(cost);
        (item.isHalfCost, item.lastDrawStage) = (half, 2);
        item.updateDazeGemRate(gemRate);
        Assert.Equal(expected, item.PriceOf(item.cost, count));
    }

    /// <summary>
    /// A cooldown of 7200 seconds is two hours, so the item is still sold out after one and back
    /// after two. The day and week limits return with their period, while limitCount has not come
    /// back even after 40 days.
    /// </summary>
    [Theory]
    [InlineData("""{"type":"day","count":2}""", 24, false)]
    [InlineData("""{"type":"cooldown","count":2,"cooldown":7200}""", 1, true)]
    [InlineData("""{"type":"cooldown","count":2,"cooldown":7200}""", 2, false)]
    [InlineData("""{"type":"week","count":2}""", 7 * 24, false)]
    [InlineData("""{"type":"limitCount","count":2}""", 40 * 24, true)]
    public void A_price_rises_sells_out_and_returns_by_its_limit(string limit, int hoursAway, bool staysSoldOut)
    {
        var item = Item($$"""{"resourceType":"gem","cost":[10,20],"limit":{{limit}}}""");
        Tick();
        item.purchase(item.cost);
        // The cost list is walked by purchases: the first sells at 10 and the next at 20. Coming
        // back from a sell-out also returns the price to 10.
        Assert.Equal((20, false), (item.cost.cost, item.cost.limit.inCooldown));
        item.purchase(item.cost);

        // The item is fetched again after loading, so the sell-out checked below comes from the
        // saved state.
        item = SaveAndLoad().datas[1];
        Tick();
        Assert.True(item.cost.limit.inCooldown);
        Tick(hoursAway);
        Assert.Equal((staysSoldOut, staysSoldOut ? 20 : 10), (item.cost.limit.inCooldown, item.cost.cost));
    }

    /// <summary>
    /// Three pieces are bought in both rows. Under a new limit of 2 that is too many and the item
    /// is sold out; a limit of 3 that had been used up opens again when it becomes 5.
    /// </summary>
    [Theory]
    [InlineData(5, 2, true)]
    [InlineData(3, 5, false)]
    public void A_new_version_that_sells_another_number_counts_what_he_has_bought(int before, int now, bool isSoldOut)
    {
        var item = Item(Weekly(before));
        for (var bought = 0; bought < 3; bought++)
            item.purchase(item.cost);

        SaveAndLoad(update: () => Item(Weekly(now)));
        Assert.Equal(isSoldOut, Store.datas[1].cost.limit.inCooldown);

        static string Weekly(int count) => $$"""{"resourceType":"iron","cost":10,"limit":{"count":{{count}},"type":"week"} }""";
    }

    [Fact]
    public void A_perk_that_allows_one_more_brings_back_what_is_sold_out()
    {
        var item = Item("""{"resourceType":"gem","cost":10,"limit":{"type":"day","count":1}}""");
        item.purchase(item.cost);
        // The call comes first in the tuple, so the cooldown is read after the extra piece has
        // been granted.
        Assert.Equal((true, false), (item.cost.limit.setExtraCount("perk", 1), item.cost.limit.inCooldown));
        item.purchase(item.cost);
        // Setting the same perk again replaces its value and does not add to it: 1 + 1 pieces are
        // allowed and two are bought, so the item stays sold out and the call reports false.
        Assert.Equal((false, true), (item.cost.limit.setExtraCount("perk", 1), item.cost.limit.inCooldown));
    }

    [Fact]
    public void A_chest_can_be_opened_five_hundred_times_a_day()
    {
        var chest = Store.datas[4];
        Tick();
        chest.addChestOpenCount(chest, 490);
        // 490 + 10 is exactly 500 and still allowed, 490 + 11 is one too many. After a day the
        // full 500 fit again.
        Assert.Equal((false, true), (chest.chestReachLimit(chest, 10), chest.chestReachLimit(chest, 11)));
        Tick(24);
        Assert.False(chest.chestReachLimit(chest, 500));
    }

    [Fact]
    public void An_offer_runs_out_comes_again_and_is_gone_once_bought()
    {
        var pack = Store.educationPackDataList[0];
        Assert.True(hub.activateStoreItem(pack));
        Tick(1);
        Assert.False(pack.cost.limit.inCooldown);
        // The offer was still on after one hour; after the second it can be activated again. Once
        // bought, activation is refused.
        Tick(1);
        Assert.True(hub.activateStoreItem(pack));
        pack.purchase(pack.cost);
        Assert.False(hub.activateStoreItem(pack));
    }

    /// <summary>
    /// The boundary lies at 30 seconds: with 31 left the pack still belongs to the current theme,
    /// with 30 it already follows the next, so nobody is sold gear for a theme that is about to
    /// end.
    /// </summary>
    [Theory]
    [InlineData(31, 0)]
    [InlineData(30, 1)]
    public void A_schools_pack_follows_the_arenas_theme_and_looks_ahead_at_its_end(int secondsLeft, int themesAhead)
    {
        var saved = new Dictionary<string, object?>(hub.pttDataRoot.toCacheData());
        (saved["cId"], saved["d"]) = (1, NTPManager.Instance.time + secondsLeft);
        PTTDataHandler.Instance.ReloadUserData(new() { ["ptt"] = saved }, null);
        var theme = themesAhead == 0 ? hub.pttDataRoot.currData! : hub.pttDataRoot.currData!.nextData!;

        hub.refreshStoreModuleImmediate(Store.themePackModule!);

        var packs = Store.themePackModule!.itemList.Select(static item => item.cost.limit)
            .Where(static limit => limit.config.ThemeWeapon != null).ToList();
        var onSale = Assert.Single(packs, static limit => !limit.inCooldown);
        Assert.Equal(theme.config.weaponType, onSale.config.ThemeWeapon);
        onSale.onPurchase();
        // The other packs are in cooldown as well, but because their theme is not on.
        // IsOutOfSeason tells that apart from the one that was bought.
        Assert.Equal([onSale], packs.Where(static limit => limit is { inCooldown: true, IsOutOfSeason: false }));
    }

    [Fact]
    public void A_guarantee_counts_in_cycles_and_extra_chests_keep_their_remainder()
    {
        var guarantee = Store.guarantees[10000];
        // These counts fit one step per 30 purchases: 29 gives 0, 119 gives 3 and 120 gives 4. The
        // reverse lookup agrees, as index 4 is completed at 150.
        Assert.Equal([0, 1, 3, 4, 5], ((int[])[29, 30, 119, 120, 150]).Select(guarantee.getRewardIndex));
        Assert.Equal(150, guarantee.getPurchaseCountByIndex(4));
        guarantee.setExtraGetTargetCount(10);
        guarantee.setExtraGetTargetCount(12);
        // The calls build on each other. With a target of 10, the sums 4 and 8 give nothing, 12
        // gives one and keeps 2, and 2 + 8 gives another. A target of 12 would have given none at
        // the end, so the second setting did not replace the first.
        Assert.Equal([0, 0, 1, 1], ((int[])[4, 4, 4, 8]).Select(guarantee.getExtraGetCount));
    }

    [Fact]
    public void A_wish_comes_true_within_ten_pieces_and_leaves_lesser_ones_alone()
    {
        var chest = Store.datas[4];
        hub.setWishEquipment(chest, hub.equipmentDataRoot.getData(2500));
        SimpleRewardListConfig drawn =
            [.. Enumerable.Repeat(1500, 10).Append(2400).Select(id => new SimpleRewardConfig(SimpleRewardType.Equipment, id, 1))];

        // The wish was set on the chest and is checked through its paired item, so the two have to
        // share it.
        hub.checkWishReward(chest.otherItemData!, drawn);

        Assert.Contains(drawn, static one => one is { rewardId: 2500, tipType: RewardTipType.Wish });
        // The piece at index 10 comes after the ten that the wish looks at and must be left as it
        // was drawn.
        Assert.Equal(2400, drawn[10].rewardId);
    }

    [Fact]
    public void Every_chest_with_a_wish_has_something_to_wish_for() =>
        Assert.All(Store.datas.Values.Where(static item => item.wish != null), item => Assert.Contains(
            hub.equipmentDataRoot.dataList, kind => item.wish!.config.Allows(kind.config)));

    [Fact]
    public void The_merchant_fills_every_open_slot_without_repeats_and_keeps_his_shelf_over_a_restart()
    {
        var shelf = Store.MerchantShelf!;
        shelf.slotList.ForEach(hub.unlockDashuSlot);
        for (var i = 0; i < 50; i++)
        {
            // Buys out the whole shelf before each refresh, so goods with a limit run dry and the
            // merchant has to find others. Goods are drawn by chance, hence the 50 rounds.
            shelf.itemList.ForEach(static item => item.purchase(item.cost));
            hub.refreshDashuModule(shelf);
            // Counting distinct items that are still for sale catches a repeated item and a
            // sold-out one with the same comparison.
            Assert.Equal(shelf.slotList.Count, shelf.itemList.Distinct().Count(static item => !item.cost.limit.inCooldown));
        }

        Assert.Equal(shelf.rawItemList, SaveAndLoad().MerchantShelf!.rawItemList);
    }

    [Fact]
    public void The_merchant_has_one_gold_key_a_day_and_cheap_refreshes_again_tomorrow()
    {
        var shelf = Store.MerchantShelf!;
        shelf.slotList.ForEach(hub.unlockDashuSlot);
        Tick();
        Assert.Equal([1, 1, 1], Enumerable.Range(0, 3).Select(_ => GoldKeysOfADay()));

        int GoldKeysOfADay()
        {
            // Each day has to start at the first refresh price again, although the day before
            // raised it with 50 counted refreshes.
            Assert.Equal(shelf.config.refreshHonorCost[0], shelf.refreshHonorCost);
            var keys = KeysOnShelf(); // it may be among the day's first goods
            for (var i = 0; i < 50; i++)
            {
                shelf.addHonorRefreshCount();
                hub.refreshDashuModule(shelf);
                keys += KeysOnShelf();
            }

            // Moves on to the next day before returning, so the following call begins with a new
            // shelf and a new allowance of one key.
            Tick(24);
            return keys;
        }

        int KeysOnShelf() => shelf.itemList.Count(static item => item.reward[0].toCacheData().Key is "key3" or "key4");
    }

    [Fact]
    public void The_merchant_offers_no_day_without_tea_breaks_to_him_who_never_has_to_take_them()
    {
        const int ticket = 6025, forGood = 181;
        var shelf = Store.MerchantShelf!;
        shelf.slotList.ForEach(hub.unlockDashuSlot);
        Assert.True(IsEverThere());
        hub.addProp(forGood, 1);
        Assert.False(IsEverThere());

        // One shelf proves little when goods are drawn by chance. The search stops at the first
        // shelf with the ticket and says no after 100 without it.
        bool IsEverThere() => Enumerable.Range(0, 100).Any(_ =>
        {
            hub.refreshDashuModule(shelf);
            return shelf.itemList.Exists(static item => item.id == ticket);
        });
    }

    /// <summary>
    /// Props that are boosts would start to run when bought, so none may appear among the store's
    /// rewards.
    /// </summary>
    [Fact]
    public void Nothing_is_sold_whose_time_would_begin_with_the_purchase() =>
        Assert.DoesNotContain(Store.dataList.SelectMany(static item => item.reward), one => one.rewardType == SimpleRewardType.Prop
            && hub.propDataRoot.Boosts.ContainsKey(hub.propDataRoot.getData(one.rewardId)!.config.type));

    [Fact]
    public void The_merchants_badge_lights_when_honor_reaches_a_price_and_not_with_every_coin_after()
    {
        var shelf = Store.MerchantShelf!;
        hub.refreshDashuModule(shelf);
        var dearest = shelf.itemList.Select(static item => item.cost).Where(static cost => cost.resourceType == Resource.Honor)
            .Max(static cost => cost.cost);
        // The values are fed in order and the shelf remembers the last one. Reaching the dearest
        // price lights the badge, but one coin more reaches no new price and leaves it dark, as
        // view has cleared it before each step.
        Assert.Equal([false, true, false], ((double[])[0, dearest, dearest + 1]).Select(honor =>
        {
            shelf.view();
            shelf.onResourceChange(Resource.Honor, honor);
            return shelf.isRedPoint;
        }));
    }

    [Theory]
    [InlineData(1, "拳腳會主題商店")]
    [InlineData(4, "棍棒會主題商店")]
    public void A_shelf_of_the_merchant_sells_gear_for_the_arenas_theme(int theme, string title)
    {
        var shelf = Store.moduleList.OfType<StoreDashuModuleData>().Single(static shelf => shelf.followsArena);
        hub.refreshDashuModule(shelf);
        Assert.Equal(6, shelf.itemList.Count);

        (hub.rankData.curr.pttPeriod, hub.rankData.curr.pttId) = (900, theme);
        hub.pttDataRoot.setNextPeriod(hub.rankData);
        // The goods are read after the period has changed and without another refresh, so the same
        // shelf must now offer other gear: five pieces of the theme and one fixed piece at the
        // end.
        var pieces = shelf.itemList.ConvertAll(static item => item.reward[0].equipmentData!.config);
        Assert.Equal(title, shelf.name);
        Assert.Equal(5, pieces.Count(piece => piece.showWeaponCategory == theme));
        Assert.Equal(17000, pieces[5].id);
    }

    [Fact]
    public void A_slate_halves_the_merchants_prices_until_the_next_refresh()
    {
        var shelf = Store.MerchantShelf!;
        hub.refreshDashuModule(shelf);
        // A refresh can leave the shelf at half price, so it is repeated until the prices are
        // full; otherwise the halving below would prove nothing.
        while (shelf.isHalfCost)
            hub.refreshDashuModule(shelf);

        // Two slates cover two shelves: the first halves the present one at once, the second the
        // one after the next refresh. The refresh after that must bring full prices back.
        hub.addProp(121, 2);
        Assert.Equal(shelf.itemList[0].cost.cost / 2, shelf.itemList[0].PriceOf(shelf.itemList[0].cost));
        hub.refreshDashuModule(shelf);
        Assert.True(shelf.itemList.TrueForAll(static item => item.isHalfCost));
        hub.refreshDashuModule(shelf);
        Assert.DoesNotContain(Store.dataList, static item => item.isHalfCost);
    }

    [Fact]
    public void The_first_gift_is_offered_after_the_configured_defeats_until_he_has_paid()
    {
        EmptyTables.Load(StoreDataHandler.Instance, """{"firstPayGuide":{"duration":24000,"trial":[1,3]}}""");
        Tick();
        // The configured defeats are the first and the third, so the second and fourth offer
        // nothing. After a day the count starts again and the first defeat offers the gift once
        // more.
        Assert.Equal([true, false, true, false], Enumerable.Range(0, 4).Select(_ => Lose()));
        Tick(24);
        Assert.True(Lose());
        Tick(24);
        Store.unlockFirstPay();
        // The tuple is evaluated from left to right: once he has paid a defeat offers nothing, the
        // gift can be claimed, and a second claim is refused.
        Assert.Equal((false, true, false), (Lose(), hub.claimFirstPay(), hub.claimFirstPay()));

        EmptyTables.Load(StoreDataHandler.Instance, """{"firstPayGuide":{"duration":7,"trial":[1]}}""");
        Assert.False(Lose()); // he registered long ago

        // Counts the defeat before asking, as the question depends on the number reached, and
        // records an offer when there is one.
        bool Lose()
        {
            hub.addTrialFailFirstPay();
            var isOffered = hub.canTrialPopFirstPay();
            if (isOffered)
                hub.addTrialPopFirstPay();
            return isOffered;
        }
    }

    /// <summary>
    /// Replaces the whole store table with one row of id 1, so other items are gone for the rest of
    /// the test.
    /// </summary>
    private static StoreItemData Item(string cost)
    {
        EmptyTables.Load(StoreDataHandler.Instance, EmptyTables.Config([1], $$"""{"cost":{{cost}}}"""));
        return Store.datas[1];
    }

    /// <summary>
    /// These tests run no frames, so the store has to be told the new time by hand. Zero hours just
    /// brings it up to the present moment.
    /// </summary>
    private static void Tick(int afterHours = 0)
    {
        DevSteps.Skip(TimeSpan.FromHours(afterHours));
        Store.updateByNtpTime(NTPManager.Instance.time);
    }

    /// <summary>
    /// The update runs after the state is saved and before it is loaded, which is how a player
    /// meets changed tables after a new version.
    /// </summary>
    private static StoreDataRoot SaveAndLoad(Action? update = null)
    {
        var saved = JsonParse.DeserializeObject(JsonParse.SerializeObject(Store.toCacheData()));
        update?.Invoke();
        StoreDataHandler.Instance.ReloadUserData(new() { ["store"] = saved }, null);
        return Store;
    }
}
