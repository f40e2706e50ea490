using StoreUI;

namespace Game.Store;

/// <summary>All pages of the store, and its windows.</summary>
public sealed class StorePreview : PlayerPreview
{
    private const int GoldArmourChest = 3, GoldWeaponChest = 4, WeeklyPack = 4010, SchoolWeapon = 7201, LuckyBag = 6078;

    public StorePreview() : base(SamplePlayer.Mid)
    {
        Step("packs", () => Main.GoToStore(StoreMainNode.PackPageIndex));
        Step("packs of the week", () => Main.GoToStore(StoreMainNode.PackPageIndex, shelf: 1));
        Step("the weapons of the schools", () => Main.GoToStore(StoreMainNode.PackPageIndex, shelf: 2));
        Step("chests", () => Main.GoToStore(StoreMainNode.ChestPageIndex, shelf: 0));
        Step("chests with a VIP level's discount", () =>
        {
            foreach (var chest in new[] { GoldArmourChest, GoldWeaponChest })
                Store.datas[chest].otherItemData!.updateDazeGemRate(0.8f);
        });
        Step("the chests of the schools, with many gems", () =>
        {
            DevSteps.Give("gem", 9000);
            Main.GoToStore(StoreMainNode.ChestPageIndex, shelf: 2);
        });
        Step("gems", () => Main.GoToStore(StoreMainNode.ShopPageIndex));
        Step("supplies", () => Main.GoToStore(StoreMainNode.ShopPageIndex, shelf: 1));
        Step("the merchant at half price", () =>
        {
            Store.MerchantShelf!.isHalfCost = true;
            Main.GoToStore(StoreMainNode.DashuPageIndex);
        });
        Step("his shelf for the arena's theme", () =>
        {
            (Hub.rankData.curr.pttId, Hub.rankData.curr.pttPeriod) = (2, 2);
            Hub.pttDataRoot.setNextPeriod(Hub.rankData);
            Main.GoToStore(StoreMainNode.DashuPageIndex, shelf: 1);
        });
        Step("a refresh", () =>
            ((StoreDashuModuleNode)Main.uiNode.storeNode.dashuPageNode!.moduleNodeList[0]).onClickRefreshBtn());
        Open("one of his wares", () => Confirm(Store.MerchantShelf!.itemList[0]));
        Open("a bag of luck", () => Confirm(Store.datas[LuckyBag]));
        Step("its amounts by stage", static () => Top<StorePurchaseWindow>().viewNode.detailNode.infoBtn.Clicked.Raise());
        Open("a weapon", () => Confirm(Store.datas[SchoolWeapon]));
        Open("odds", () => new StoreModuleInfoWindow(Store.datas[GoldWeaponChest].moduleData!));
        Open("a wish", () => new WishWindow(Store.datas[GoldWeaponChest]));
        Open("the first gift", () => new FirstPayWindow());
        Open("a pack", () => new PackPushWindow(Store.datas[WeeklyPack]));
        Open("packs that run out", () =>
        {
            Store.educationPackDataList.ForEach(pack => Hub.activateStoreItem(pack));
            return new PackPushWindow2(Store.educationPackDataList);
        });
        Open("short of gems", () => new StoreWindow(Store.resourceGemTabList!, Resource.Gem));
        Open("short of tickets", () => new StoreWindow(Store.limitTabList!, Resource.TrialEnergy));
    }

    private static StoreDataRoot Store => Hub.storeDataRoot;

    private static StorePurchaseWindow Confirm(StoreItemData item) => new(item, item.cost);
}
