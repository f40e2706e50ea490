/*
 * Carries a purchase from mainData's buyStoreItemEvent through the payment and back.
 * onBuyStoreItem chooses the way to pay; resources and tea breaks report their outcome to mainData
 * from here, while an order at the till is left to run on its own. After a success mainData books
 * the purchase and raises buyStoreItemSuccEvent, on which the rewards are shown. A tea break ends
 * in a later callback, so two fields hold its item and cost until then. startStore has to register
 * the tea buttons before such a purchase.
 */
namespace EducationUI;

/// <summary>Takes the payment for purchases in the store, and shows the rewards.</summary>
public partial class EducationNode
{
    // The item whose tea break is running.
    private StoreItemData? storeItemDataForAds;
    /// <summary>
    /// Set together with the item but not cleared with it, so it has a meaning only while
    /// storeItemDataForAds is set.
    /// </summary>
    private StoreItemCostData? storeItemCostDataForAds;

    /// <summary>The tea buttons by the scenes of their costs.</summary>
    public Dictionary<string, AdsUtils> storeAdsUtils { get; } = [];

    public void addStoreAdsUtil(StoreItemCostData? costData)
    {
        // Costs with the same scene share one button: the first creates it, and later ones find it
        // in the dictionary.
        if (costData is { costType: StoreCostType.Ads, scene: { } scene })
            costData.adsUtil = storeAdsUtils[scene] = storeAdsUtils.GetValueOrDefault(scene)
                ?? Scope.AddAds(scene, playStoreAdsResult);
    }

    /// <summary>Offers the packs for upgrading equipment again, after the player has found a valuable piece.</summary>
    public void activateEducationPack()
    {
        // Count is used for its side effect: it visits the whole list and puts each pack in
        // cooldown on sale, where Any would stop at the first success.
        var offered = mainData.storeDataRoot.educationPackDataList.Count(pack =>
            pack.cost.limit.inCooldown && mainData.activateStoreItem(pack));
        // The setting silences the window, but the packs are on sale by now.
        if (offered == 0 || mainData.settingData.noEduPackPop.value)
            return;

        PopupManager.Instance.AddPopupOption(PopupNodeOption.PackPushWindow);
        PopupManager.Instance.TriggerPopupOption();
    }

    private static void onChestOpenFail(ChestErrorCode errorCode) => Toast.Show(errorCode switch
    {
        ChestErrorCode.ReachLimit => "今日已达到开启次数上限，明天再来吧!",
        ChestErrorCode.InstExist => "有其他箱子正在开启中，请稍后再试!",
        ChestErrorCode.IsPurchasing => "有其他箱子正在开启中，请稍后再试",
        ChestErrorCode.ServerError => "无法连接到服务器，请检查你的网络连接",
        _ => "开箱子遇到了问题，请稍后再试",
    });

    /// <summary>
    /// Queues the window without triggering it.
    /// </summary>
    private static void onUnlockFirstPay() => PopupManager.Instance.AddPopupOption(PopupNodeOption.FirstPayWindow);

    private void startStore()
    {
        mainData.storeDataRoot.dataList.ForEach(item => item.costList.ForEach(addStoreAdsUtil));

        Scope.Listen(mainData, it =>
        {
            it.buyStoreItemEvent += onBuyStoreItem;
            it.buyStoreItemSuccEvent += onBuyStoreItemSucc;
            it.openChestFailEvent += onChestOpenFail;
            it.beginnersPackPurchaseSuccessEvent += given => onClaimReward(given, forceWindow: true);
        });
        Scope.Listen(mainData.storeDataRoot, it => it.unlockFirstPayEvent += onUnlockFirstPay);
    }

    /// <summary>
    /// An IAP cost without a shopProduct matches none of the ways to pay and fails in the last
    /// branch. The count is handed on for resources; a tea break books one.
    /// </summary>
    private void onBuyStoreItem(StoreItemData storeItemData, StoreItemCostData costData, int purchaseCount)
    {
        if (checkRewardChannelFobbiden(RewardChannel.Store))
            mainData.onBuyStoreItemFail(storeItemData);
        else if (costData is { costType: StoreCostType.IAP, shopProduct: { } product })
            PayAtTill(storeItemData, product.ProductIdentifier);
        else if (costData.costType == StoreCostType.Ads)
            PayWithTeaBreak(storeItemData, costData);
        else if (costData.costType == StoreCostType.Normal)
            PayWithResource(storeItemData, costData, purchaseCount);
        else
            mainData.onBuyStoreItemFail(storeItemData);
    }

    private void PayAtTill(StoreItemData item, string product)
    {
        // An order has begun if iapPurchasing is set and storeProductId is this product; otherwise
        // the item is released without a fail event.
        mainData.buyIAP(product, "");
        // If the till is busy or asks something first, no event follows, and the item must not keep waiting.
        if (!mainData.iapPurchasing || mainData.storeProductId != product)
            mainData.onBuyStoreItemEnd(item);
    }

    private void PayWithResource(StoreItemData item, StoreItemCostData cost, int count)
    {
        // The price covers the whole count, and owning exactly that much is enough.
        var price = item.PriceOf(cost, count);
        if (mainData.resourceShowCount(cost.resourceType) < price)
        {
            ResourceNotEnough(cost.resourceType);
            mainData.onBuyStoreItemFail(item);
            return;
        }

        mainData.costResource(cost.resourceType, price);
        mainData.onBuyStoreItemSucc(item, cost, count: count);
    }

    /// <summary>One break pays for one purchase: while it is running, a repeat is ignored and any other item fails.</summary>
    private void PayWithTeaBreak(StoreItemData item, StoreItemCostData cost)
    {
        if (storeItemDataForAds == null)
        {
            (storeItemDataForAds, storeItemCostDataForAds) = (item, cost);
            // Both fields are set before this call, so a result that arrives during it already
            // finds its item.
            storeAdsUtils[cost.scene!].btnEvent();
        }
        else if (storeItemDataForAds != item)
        {
            mainData.onBuyStoreItemFail(item);
        }
    }

    private void playStoreAdsResult(bool result)
    {
        if (storeItemDataForAds is not { } item)
            return;

        // Cleared before the outcome is reported, so that handlers can start another break, and a
        // second result for this one is dropped above.
        storeItemDataForAds = null;
        if (result)
            mainData.onBuyStoreItemSucc(item, storeItemCostDataForAds!);
        else
            mainData.onBuyStoreItemFail(item);
    }

    private void onBuyStoreItemSucc(StoreItemData storeItemData, SimpleRewardListConfig reward)
    {
        GameSoundManager.playSFX("Abacus");
        // Looks at the first reward of the item itself, not at the given list, to which wishes and
        // guarantees may have added.
        var chest = storeItemData.reward.FirstOrDefault() is { rewardType: SimpleRewardType.Chest } first
            ? mainData.chestConfigRoot.getConfig(first.rewardId)
            : null;
        // Must come before onClaimReward, which receives this same list.
        if (storeItemData.config.needConfirmWindow)
            reward.windowType = RewardWindowType.Normal;
        onClaimReward(
            reward, chest, isGemGift: mainData.storeDataRoot.gemGiftDataList.Contains(storeItemData),
            needShowStatWindow: storeItemData.config.guaranteeConfig is { needShowStatWindow: true });
    }
}
