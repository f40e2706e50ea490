/*
 * Runs the weekly chain, whose gifts come from the theme of the current period. Free gifts are
 * granted directly; for paid ones the theme is recorded before buying, filed under the order id
 * once the order exists, and looked up again when the payment succeeds. Thus an order finds its
 * own gift even after the theme has changed. Both ways meet in grantChainedGiftHD2Rewards, which
 * takes the head only if that very gift was granted.
 */
namespace Game.State;

/// <summary>Gives or sells the next gift of the weekly chain.</summary>
partial class EducationData
{
    private const int ChainedGiftHD2UnlockSystemId = 67;

    /// <summary>
    /// A gift was given. Carries its rewards, and the period of the chain that moved on: an earlier one if this chain did not.
    /// </summary>
    public event Action<SimpleRewardListConfig, int>? chainedGiftHD2RewardClaimedEvent;

    /// <summary>The player has closed a gift's reward window; true if a sticker came with the gift.</summary>
    public event Action<bool>? chainedGiftHD2RewardAdvanceEvent;

    public event Action? chainedGiftHD2PeriodChangedEvent;

    /// <summary>A purchase failed. Carries the product's id.</summary>
    public event Action<int>? chainedGiftHD2PurchaseFailEvent;

    public ChainedGiftHD2ConfigRoot chainedGiftHD2Config => ChainedGiftHD2DataHandler.Instance.configRoot;

    public ChainedGiftHD2DataRoot chainedGiftHD2Data => ChainedGiftHD2DataHandler.Instance.dataRoot;

    public UnlockSystemData? chainedGiftHD2UnlockData => unlockSystemDataRoot?.getData(ChainedGiftHD2UnlockSystemId);

    public void saveChainedGiftHD2() => addCacheData(EduModule.ChainedGiftHD2);

    public bool chainedGiftHD2CheckRewardRedPoint() => chainedGiftHD2Data?.isHeadFree() ?? false;

    public void notifyChainedGiftHD2RewardAdvance(bool hasStickerWindow) => chainedGiftHD2RewardAdvanceEvent?.Invoke(hasStickerWindow);

    public void chainedGiftHD2ClaimReward(ChainedGiftHD2SlotData slot)
    {
        if (slot.isUnlocked && chainedGiftHD2Data.GiftOf(slot) is { IsFree: true } gift)
            grantChainedGiftHD2Rewards(gift, vipPoint: 0, iapOrderId: -1, movesOn: true);
    }

    public void chainedGiftHD2PurchaseReward(ChainedGiftHD2SlotData slot)
    {
        if (!slot.isUnlocked || chainedGiftHD2Data.GiftOf(slot) is not { IsFree: false } gift)
            return;

        // Must precede buyIAP: the order handler copies this theme, and the save lets it outlast a
        // restart.
        chainedGiftHD2Data.recordPendingPurchase();
        saveChainedGiftHD2();
        buyIAP(shopProductConfigRoot.getConfig(gift.ShopProductId)!);
    }

    private void startChainedGiftHD2Module()
    {
        if (chainedGiftHD2Data == null)
            return; // the module is not listed

        SellByPrefix(
            ShopProductType.ChainedGiftHD2, onChainedGiftHD2IapSucceeded,
            product => chainedGiftHD2PurchaseFailEvent?.Invoke(product.ProductId));
        Scope.Listen(this, it =>
        {
            it.openGetSuccAction += onChainedGiftHD2OpenDataUpdated;
            it.iapInstGetSuccEvent += onChainedGiftHD2IAPInstGetSucceeded;
        });
        // RoundEnding is raised before the slots are replaced, so Goals still reads the ending
        // period's gifts and head; afterwards the untaken free gifts would be lost.
        Scope.Listen(chainedGiftHD2Data, it => it.RoundEnding += () =>
            MailGoals(it.Goals, EduModule.ChainedGiftHD2, "顺藤摸瓜", "本期活动已结束，您有未领取的奖励见附件，请及时查收。"));
        // unlockModule returns true only the first time, and it also fills the slots if the
        // server's period is already known.
        Scope.OnceUnlocked(chainedGiftHD2UnlockData, () => SaveIf(chainedGiftHD2Data.unlockModule(), saveChainedGiftHD2));
    }

    private void onChainedGiftHD2OpenDataUpdated(OpenData window)
    {
        if (window.id == chainedGiftHD2Config.OpenId && SaveIf(chainedGiftHD2Data.checkAndRefreshRound(), saveChainedGiftHD2))
            chainedGiftHD2PeriodChangedEvent?.Invoke();
    }

    private void onChainedGiftHD2IAPInstGetSucceeded(IAPInstance order)
    {
        // The event reports orders of other products too; a missing product counts as no match.
        if (order.Product?.Type.StartsWith(ShopProductType.ChainedGiftHD2, StringComparison.Ordinal) != true)
            return;

        // Kept per order, since pendingPurchaseTheme holds just the latest: if order 7 was placed
        // under one theme and order 8 under the next, each still finds its own.
        chainedGiftHD2Data.purchasePendingDict[order.orderId] = chainedGiftHD2Data.pendingPurchaseTheme;
        saveChainedGiftHD2();
    }

    /// <summary>A late payment is always delivered, but the chain moves on only if the paid gift is still the next one.</summary>
    private bool onChainedGiftHD2IapSucceeded(IAPInstance order, ShopProductConfig product)
    {
        var chain = chainedGiftHD2Data;
        // An order that was never filed falls back to the theme of the last purchase begun.
        var theme = chain.purchasePendingDict.GetValueOrDefault(order.orderId, chain.pendingPurchaseTheme);
        if (chainedGiftHD2Config.getRewardByShopProductId(product.ProductId, theme) is not { } gift)
            return false;

        chain.purchasePendingDict.Remove(order.orderId);
        // Compares the config objects, not the product ids, because another theme may sell the
        // same product. With all gifts taken GiftOf returns null, which matches nothing.
        grantChainedGiftHD2Rewards(gift, product.VipPoint, order.orderId, movesOn: ReferenceEquals(chain.GiftOf(chain.Head), gift));
        return true;
    }

    private void grantChainedGiftHD2Rewards(ChainedGiftHD2RewardConfig gift, int vipPoint, int iapOrderId, bool movesOn)
    {
        var channel = new RewardChannel(RewardChannel.ChainedGiftHD, iapOrderId: iapOrderId);
        var given = GivePack(gift.getRewardListConfig(), vipPoint, channel, temp: true);
        if (movesOn)
            chainedGiftHD2Data.TakeHead();
        saveChainedGiftHD2();
        // In period 5 a gift that moved the chain carries 5, any other carries 4. EducationNode
        // compares this with the current period once the reward window closes, so 4 sets off no
        // card animation.
        chainedGiftHD2RewardClaimedEvent?.Invoke(given, chainedGiftHD2Data.period - (movesOn ? 0 : 1));
    }
}
