/*
 * Repeats a chest opening, a purchase and a gift code for each server call named in the theory
 * data, and requires the effect to happen once in spite of trouble on the line. Each test hands
 * HappensOnce the action and a pair of measures, one from the game and one from the server's
 * tables, so that a difference between the two sides shows as well.
 */
namespace Server.Tests;

/// <summary>The calls that sell chests and goods, and take codes, on a bad line.</summary>
public sealed class StoreCallTests : GameTest
{
    private const int SilverWeapons = 6;

    private static ShopProductConfig Card => Hub.shopProductConfigRoot.getConfig(1300)!;

    private static StoreItemData Chest => Hub.storeDataRoot.datas[SilverWeapons];

    private static int Weapons => Hub.equipmentDataRoot.dataList.Where(static kind => kind.config.isWeapon).Sum(static kind => kind.instanceDatas.Count);

    private static double Keys => Hub.resourceCount(Resource.Key2);

    [Theory, Call("svrOrder/instGet"), Call("svrOrder/instGain"), Call("svrOrder/instComplete")]
    public void A_chest(string call)
    {
        Launch("player");
        Give("key2", 20);
        Hub.openChestByStoreItem(Chest, Chest.cost, 1); // the first one is always the same, and not drawn
        PlayUntil(static () => Hub.checkCanOpenChest() == 0);
        // One chest turns one key into one weapon, so this sum stays the same. If it changes, a
        // key was lost or a weapon came twice, and the measure below becomes NaN; otherwise -Keys
        // rises by one with each chest.
        var before = Keys + Weapons;
        HappensOnce(
            call, () => Hub.openChestByStoreItem(Chest, Chest.getCurCost(Hub, 1), 1),
            () => (Keys + Weapons == before ? -Keys : double.NaN, AtServer("SELECT max(id) FROM chestOrders WHERE status > 1")),
            prepare: static () => PlayUntil(static () => Hub.checkCanOpenChest() == 0), look: static () => Popups.HideAllWindow(),
            byHand: call == "svrOrder/instGet");
    }

    [Theory, Call("iap/instGet"), Call("iap/instComplete")]
    public void Goods_from_the_till(string call)
    {
        Launch("player");
        // For the completing call the action itself accepts at the till. For the earlier call the
        // till may come up later, so the look step accepts it as soon as it can be touched.
        HappensOnce(
            call, () =>
            {
                Popups.HideAllWindow();
                Hub.buyIAP(Card);
                if (call == "iap/instComplete")
                    Tap(Open<TillWindow>().viewNode.takeBtn);
            },
            () => (Hub.vipDataRoot.totalVipPoint / Card.VipPoint, AtServer("SELECT count(*) FROM purchases WHERE status = 6")),
            look: () =>
            {
                if (Top is TillWindow { Touchable: true } till)
                    Tap(till.viewNode.takeBtn);
            },
            byHand: true);
    }

    [Theory, Call("redeem/use")]
    public void A_gift_code(string call)
    {
        Launch("player");
        // Raised by the prepare step, which stores a fresh code each time; tries that follow type
        // that same code, and it must pay one key.
        var code = 0;
        HappensOnce(
            call, () =>
            {
                Popups.HideAllWindow();
                Open(new SettingWindow());
                Fill("redeemLabel", $"CODE{code}");
                Tap("redeemBtn");
            },
            () => (Keys, AtServer("SELECT count(*) FROM giftCodeUses")),
            prepare: () => AtServer($$"""INSERT INTO giftCodes (code, type, rewards) VALUES ('CODE{{++code}}', 1, '{"key2": 1}'); SELECT 0"""),
            byHand: true);
    }
}
