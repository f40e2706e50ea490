/*
 * Tests opening chests, where the server draws the contents as an order and the game then collects
 * them. Draw starts a purchase through the hub and lets frames run until another chest may be
 * opened; Weapons and Item read the live hub before and after. The kill test ends the game at
 * different frames, sometimes with the server, and checks that keys, purchases and weapons still
 * agree. The last test makes the two order calls directly: instGet opens an order and instGain
 * draws it.
 */
using Messages;

namespace Server.Tests;

public sealed class ChestOrderTests : GameTest
{
    /// <summary>
    /// Store item ids. The single and the tenfold gold chest are separate items, but ten draws of
    /// the second also move the guarantee counter of the first.
    /// </summary>
    private const int GoldWeapons = 4, SilverWeapons = 6, TenGoldWeapons = 10;

    /// <summary>
    /// Evaluated anew at each use, also after a relaunch has replaced the hub. Callers that need
    /// the earlier state must take a copy with ToList.
    /// </summary>
    private static IEnumerable<EquipmentInstance> Weapons =>
        Hub.equipmentDataRoot.dataList.Where(static kind => kind.config.isWeapon).SelectMany(static kind => kind.instanceDatas);

    [Fact]
    public void The_first_silver_weapon_chest_holds_the_first_sword_and_the_second_is_drawn()
    {
        Launch("player");
        Give("key2", 2);
        var before = Weapons.ToList();

        Draw(SilverWeapons, 1);
        // Except leaves just the new piece, which has to be the fixed weapon 2100.
        Assert.Equal(2100, Assert.Single(Weapons.Except(before)).config.id);
        Assert.False(Hub.svrOrderPurchasing);

        Draw(SilverWeapons, 1);
        Assert.Equal((before.Count + 2, 0), (Weapons.Count(), Hub.resourceCount(Resource.Key2)));
    }

    [Fact]
    public void A_chest_that_the_server_draws_during_a_tea_break_leaves_the_one_that_the_break_pays_for_full()
    {
        const int GearForKeys = 5, WeaponForTea = 2;
        Launch("player");
        Give("key1", 3);
        Play(1);
        List<int> got = [];
        Hub.buyStoreItemSuccEvent += (_, reward) => got.AddRange(reward.Select(static one => one.rewardId));

        Hub.openChestByStoreItem(Item(GearForKeys), Item(GearForKeys).cost, 3);
        // Started at once, while the three chests for keys are still with the server, so two
        // purchases overlap.
        Hub.openChestByStoreItem(Item(WeaponForTea), Item(WeaponForTea).cost);
        PlayUntil(() => Item(WeaponForTea).totalPurchaseCount == 1);
        // Three pieces come from the key chests and one from the tea chest. The tea chest finishes
        // last and still holds 2100.
        Assert.Equal((4, 2100), (got.Count, got[^1]));
    }

    [Fact]
    public void Ten_draws_cost_their_price_move_the_guarantee_by_ten_and_pay_at_its_marks()
    {
        LaunchAs(SamplePlayer.Late);
        Give("gem", 3000);
        // Without any Key4 the price of the draws falls on the gems, which is why exactly 3000 of
        // them go.
        Hub.costResource(Resource.Key4, Hub.resourceCount(Resource.Key4));
        var guarantee = Item(GoldWeapons).guaranteeData!;
        Hub.setWishEquipment(Item(GoldWeapons), Hub.equipmentDataRoot.getData(2500));
        Play(1.5); // the week's first five-star piece is the wished one
        var (gems, before) = (Hub.totalGem, Weapons.ToList());
        SimpleRewardListConfig? extra = null;
        Hub.buyStoreItemSuccEvent += (_, reward) => extra = reward.getExtraRewardByCategory(ExtraRewardCategory.Guarantee);
        Assert.Equal(52, guarantee.showPurchaseCount);

        Draw(TenGoldWeapons, 10);

        Assert.Equal((62, gems - 3000), (guarantee.showPurchaseCount, Hub.totalGem));
        // Ten drawn pieces and one extra: moving the counter from 52 to 62 passes a mark of the
        // guarantee, which adds a five-star piece.
        Assert.Equal(11, Weapons.Except(before).Count());
        Assert.All(Weapons.Except(before), static piece =>
            Assert.InRange(piece.config.quality.id, EquipmentQuality.Q3, EquipmentQuality.Q5));
        Assert.Contains(extra!, static one => one.equipmentData?.config.quality.id == EquipmentQuality.Q5);
        Assert.Contains(Weapons.Except(before), static piece => piece.config.id == 2500);
        Assert.Equal(1, Hub.resourceCount(Resource.Key21));
    }

    /// <summary>Each round ends the game without a word one frame later than the last, in some rounds the server too.</summary>
    [Fact]
    public void Killed_at_any_step_he_has_paid_and_got_the_goods_once_or_neither()
    {
        const int Chests = 3, Keys = 1000, Steps = 5;
        // Ten rounds by default, which pairs each of the five frame delays with and without a
        // server restart. The KILL_ROUNDS variable asks for more or fewer.
        var rounds = int.TryParse(Environment.GetEnvironmentVariable("KILL_ROUNDS"), out var asked) ? asked : 2 * Steps;
        Launch("player");
        Give("key2", Keys);
        // Gets the fixed first weapon out of the way, so the rounds work on drawn ones. It is
        // included in the weapon count taken below, hence the "bought - 1" later.
        Draw(SilverWeapons, 1);
        Play(1);
        var weapons = Weapons.Count();
        for (var round = 0; round < rounds; round++)
        {
            var before = Item(SilverWeapons).totalPurchaseCount;
            Hub.openChestByStoreItem(Item(SilverWeapons), Item(SilverWeapons).cost, Chests);
            Frames(round % Steps);
            // Has to be read before the kill. Once the game holds an order, or the purchase is
            // already over, the three chests must arrive; otherwise none may.
            var wasOpened = Hub.svrOrderInst != null || !Hub.svrOrderPurchasing;
            Kill(withServer: round % 2 == 1);
            if (round % 3 == 2)
            {
                // In the default rounds 2, 5 and 8 the second kill comes 0, 1 and 2 frames into
                // the recovery.
                Frames(round / 3 % 3);
                Kill(withServer: false); // again, while it recovers
            }

            // Being able to open a chest again is the sign that the recovery is over.
            PlayUntil(() => Hub.checkCanOpenChest() == 0);
            Play(0.1);

            var bought = Item(SilverWeapons).totalPurchaseCount;
            Assert.Equal(wasOpened ? Chests : 0, bought - before);
            // Each chest costs one key and gives one weapon, so both totals follow from the
            // purchase count. With 4 bought there are 996 keys and 3 weapons more than at the
            // start of the rounds.
            Assert.Equal((Keys - bought, weapons + bought - 1), ((int)Hub.resourceCount(Resource.Key2), Weapons.Count()));
            Assert.Empty(ClrOrderDataHandler.Instance.dataRoot.datas[OrderInst.DefaultId].instanceDatas);
        }
    }

    [Fact]
    public void An_order_that_the_server_has_lost_is_forgotten_at_the_next_start()
    {
        Launch("player");
        Give("key2", 1);
        // Plants a pending order whose id the server does not know, and saves it so that the next
        // start finds it.
        ClrOrderDataHandler.Instance.dataRoot.datas[OrderInst.DefaultId].addInstanceData().svrOrderInstId = 77;
        Hub.saveClrOrder();

        ComeBack();
        Assert.Empty(ClrOrderDataHandler.Instance.dataRoot.datas[OrderInst.DefaultId].instanceDatas);
        // A new purchase must go through, so the lost order does not block the shop.
        Draw(SilverWeapons, 1);
        Assert.Equal(0, Hub.resourceCount(Resource.Key2));
    }

    [Fact]
    public async Task An_order_is_drawn_once_and_only_for_its_owner()
    {
        var (owner, stranger) = (World.NewPlayer(), World.NewPlayer("device-2"));
        await owner.Login(0);
        await stranger.Login(0);

        var order = (await Open(12, 10)).Data;
        // Until it is drawn, the same request returns the same order, so a repeated call opens no
        // second one. Another count makes a different order.
        Assert.Equal(order.Id, (await Open(12, 10)).Data.Id);
        Assert.NotEqual(order.Id, (await Open(12, 1)).Data.Id);
        Assert.NotEqual(0, (await Open(77, 1)).Baseinfo.Status);
        Assert.NotEqual(0, (await Open(12, int.MaxValue)).Baseinfo.Status);
        // The stranger names a real order id and is still refused, as it belongs to the owner.
        Assert.NotEqual(0, (await Gain(stranger)).Baseinfo.Status);
        var drawn = (await Gain(owner)).Data.Objs;
        Assert.Equal(10, drawn.Count);
        // Drawing again returns the same goods, so a game that missed the first answer can ask
        // once more.
        Assert.Equal(drawn, (await Gain(owner)).Data.Objs);
        Assert.NotEqual(order.Id, (await Open(12, 10)).Data.Id);

        Task<SvrOrderInstGetResp> Open(int chest, int count) => owner.Call("logic/api/v1/svrOrder/instGet", new SvrOrderInstGetReq
        {
            Baseinfo = owner.Header,
            Data = new()
            {
                Id = 1, ProductId = chest, ProductType = "chest", CostType = "1", Count = count, StoreItemId = GoldWeapons,
            },
        }, SvrOrderInstGetResp.Parser);

        Task<SvrOrderInstGainResp> Gain(Player who) => who.Call(
            "logic/api/v1/svrOrder/instGain",
            new SvrOrderInstGainReq { Baseinfo = who.Header, Data = new() { Id = 1, InstId = order.Id } },
            SvrOrderInstGainResp.Parser);
    }

    private static StoreItemData Item(int id) => Hub.storeDataRoot.datas[id];

    private static void Draw(int id, int count)
    {
        // Uses the current price for this count, which depends on what the player holds, not the
        // item's plain cost.
        Hub.openChestByStoreItem(Item(id), Item(id).getCurCost(Hub, count), count);
        PlayUntil(() => Hub.checkCanOpenChest() == 0);
    }

    private void Kill(bool withServer)
    {
        Kill();
        // The server restarts while no game is running, so the relaunched game meets only the new
        // one. The method returns when the opening battle is over.
        if (withServer)
            World.RestartAndWait();
        BeginLaunch("player");
        PlayUntil(() => EducationUI.EducationNode.Instance is { hadStartBattleOver: true });
    }
}
