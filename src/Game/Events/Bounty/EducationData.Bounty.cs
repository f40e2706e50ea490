namespace Game.State;

/// <summary>Offers and sells the bounty, and unlocks its stage rewards by the best stage.</summary>
partial class EducationData
{
    /// <summary>The bounty was bought. Carries the rewards that are given at once.</summary>
    public event Action<SimpleRewardListConfig>? paidBountyEvent;

    /// <summary>Asks for the offer to open as soon as no other window is in the way.</summary>
    public Action? needPopBountyWindowEvent { get; set; }

    public BountyDataRoot bountyDataRoot => BountyDataHandler.Instance.dataRoot;

    public ShopProductConfig? BountyProduct => shopProductConfigRoot.getConfigByType(ShopProductType.bounty);

    public int BountyStage => chapterData?.maxStage ?? 0;

    private RewardChannel BountyChannel => new(RewardChannel.Bounty, iapOrderId: bountyDataRoot.iapOrderId);

    public void saveBounty() => addCacheData(EduModule.Bounty);

    public void checkPopBountyWindow()
    {
        if (bountyDataRoot is { paid: false } bounty && unlockSystemDataRoot.bountyUnlockData is { isUnlock: true }
            && bounty.dataList.Any(row => row.config.popupStage <= BountyStage && !row.hadPopBountyWindow))
        {
            needPopBountyWindowEvent?.Invoke();
        }
    }

    /// <summary>
    /// Marks the offer as shown, up to the best stage. <see cref="checkPopBountyWindow"/> compares with the best stage, too: with
    /// the current one, the offer would open after every battle that follows a reset.
    /// </summary>
    public void onPopBountyWindow()
    {
        bountyDataRoot.updatePopWindow(BountyStage);
        saveBounty();
    }

    public void updateBountyStage()
    {
        bountyDataRoot.setStage(BountyStage);
        saveBounty();
    }

    /// <returns>The rewards given; null for a stage that is locked or claimed.</returns>
    public SimpleRewardListConfig? claimBounty(BountyData row)
    {
        if (!row.claim())
            return null;

        var given = instantiateReward(row.config.reward);
        claimReward(given, BountyChannel);
        saveBounty();
        return given;
    }

    public bool paidBounty(IAPInstance? order = null)
    {
        var bounty = bountyDataRoot;
        bounty.setPaid(order?.orderId ?? -1);
        bounty.Reach(BountyStage);
        var given = instantiateReward([.. bounty.config.paidReward, .. bounty.config.paidReward1]);
        claimReward(given, BountyChannel);
        saveBounty();
        paidBountyEvent?.Invoke(given);
        return true;
    }

    private void startBounty()
    {
        if (bountyDataRoot == null)
            return; // the module is not listed

        Sell(ShopProductType.bounty, (order, _) => paidBounty(order));
        Scope.Listen(mainNode, it => it.startMainBattleEndEvent += checkPopBountyWindow);
        Scope.Listen(chapterData, it => it.updateAction += ReachBountyRows);
        ReachBountyRows();
    }

    private void ReachBountyRows() => SaveIf(bountyDataRoot.Reach(BountyStage), saveBounty);
}
