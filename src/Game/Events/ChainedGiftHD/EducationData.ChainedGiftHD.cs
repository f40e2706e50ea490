/*
 * Runs the gift chain in which only the pack at the head can be taken. chainedGiftHDTryBuyPack
 * gives a free pack at once, but for a priced one it only begins a payment, whose result comes
 * back through the handlers registered in startChainedGiftHDModule. Both ways end in
 * GiveChainedPack, which gives, moves the chain, saves and then tells the listeners. The progress
 * itself lives in ChainedGiftHDData, which starts over when the open data names a new period.
 */
namespace Game.State;

/// <summary>Gives or sells the next pack of the event's gift chain.</summary>
partial class EducationData
{
    /// <summary>A pack was given. Carries its rewards, and whether the chain has moved on.</summary>
    public event Action<SimpleRewardListConfig, bool>? chainedGiftPaidPackPurchaseSuccessEvent;

    public event Action<ChainedGiftHDErrorCode>? chainedGiftPaidPackPurchaseFailEvent;

    public ChainedGiftHDConfig chainedGiftHDConfig => ChainedGiftHDDataHandler.Instance.configRoot;

    public ChainedGiftHDData chainedGiftHDData => ChainedGiftHDDataHandler.Instance.dataRoot;

    public void saveChainedGiftHD() => addCacheData(EduModule.ChainedGiftHD);

    /// <returns>Whether the pack was given or its purchase has begun.</returns>
    public bool chainedGiftHDTryBuyPack()
    {
        var chain = chainedGiftHDData;
        if (chain.openData is not { isOpen: true })
            return onChainedGiftHDIapFailed(ChainedGiftHDErrorCode.ActivityNotOpen);
        if (chain.Head is not { } pack)
            return onChainedGiftHDIapFailed(ChainedGiftHDErrorCode.InvalidPackIndex);
        if (chain.purchaseHistory.ContainsKey(pack.packId))
            return onChainedGiftHDIapFailed(ChainedGiftHDErrorCode.PackAlreadyPurchased);

        if (pack.IsFree)
        {
            GiveChainedPack(pack, vipPoint: 0, movesOn: true);
            return true;
        }

        // Noted and saved before the payment begins, because the payment may arrive in a later
        // period, where this number shows that the chain must not move.
        chain.payCycleIndex = chain.currentCycleIndex;
        saveChainedGiftHD();
        buyIAP(shopProductConfigRoot.getConfig(pack.shopProductId)!);
        return true;
    }

    private void startChainedGiftHDModule()
    {
        if (chainedGiftHDData is not { } chain)
            return; // the module is not listed

        SellByPrefix(
            ShopProductType.ChainedGiftHD, (_, product) => onChainedGiftHDIapSucced(product),
            _ => onChainedGiftHDIapFailed(ChainedGiftHDErrorCode.PaymentFailure));
        Scope.Listen(this, it => it.openGetSuccAction += FollowChainedGiftPeriod);
        Scope.Listen(chain.openData, it => it.changeOpenAction += FollowChainedGiftPeriod);
        Scope.Listen(chain, it => it.onActivityStartEvent += NoteStage);
        Scope.Listen(chain.unlockData, it => it.unlockSystemAction += _ =>
        {
            NoteStage();
            // Updates that came before the unlock were dropped by the check in
            // FollowChainedGiftPeriod, so the current one is applied now.
            FollowChainedGiftPeriod(chain.openData!);
        });
        NoteStage();

        void NoteStage() => statisticSavePlayerMaxStage(chain.module);
    }

    private void FollowChainedGiftPeriod(OpenData window)
    {
        // The unlock test comes first, so a locked player's progress is left untouched; the
        // renewal is announced only when the chain has started over.
        if (AreEventsUnlocked && SaveIf(chainedGiftHDData.onOpenDataUpdate(window), saveChainedGiftHD))
            TellEventRenewed(chainedGiftHDData);
    }

    /// <summary>A late payment is always delivered, but the chain moves on only if the paid pack is still the next one.</summary>
    private bool onChainedGiftHDIapSucced(ShopProductConfig product)
    {
        var chain = chainedGiftHDData;
        // Looks in the current period's group first and then in the others; a product that no
        // group sells gives nothing and returns false.
        if (chainedGiftHDConfig.getPackByShopId(product.ProductId, chain.currentCycleIndex) is not { } pack)
            return false;

        // Begun in period 3 and paid in period 4, the pack is given but 3 >= 4 fails, so the new
        // chain keeps its place.
        GiveChainedPack(pack, product.VipPoint, movesOn: chain.payCycleIndex >= chain.currentCycleIndex && chain.Head == pack);
        return true;
    }

    private bool onChainedGiftHDIapFailed(ChainedGiftHDErrorCode errorCode)
    {
        chainedGiftPaidPackPurchaseFailEvent?.Invoke(errorCode);
        return false;
    }

    private void GiveChainedPack(ChainedGiftPricedPackConfig pack, int vipPoint, bool movesOn)
    {
        // The index moves before the save and the event, so the saved progress and the listeners
        // both see the new head.
        var given = GivePack(pack.items, vipPoint, new RewardChannel(RewardChannel.ChainedGiftHD), temp: false);
        if (movesOn)
            chainedGiftHDData.increasePackIndex();
        saveChainedGiftHD();
        chainedGiftPaidPackPurchaseSuccessEvent?.Invoke(given, movesOn);
    }
}
