namespace Game.State;

/// <summary>Offers and sells the bounty, and opens its rows by the best stage.</summary>
partial class EducationData
{
    /// <summary>What the purchase gave at once.</summary>
    public event Action<SimpleRewardListConfig>? paidBountyEvent;

    /// <summary>The offer should come up as soon as the player has time.</summary>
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

    /// <summary>Goes by the best stage, as the check does: after a reset the offer would otherwise come up with every battle.</summary>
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

    /// <returns>What was given; none for a row that is locked or claimed.</returns>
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

    private void ReachBountyRows()
    {
        if (bountyDataRoot.Reach(BountyStage))
            saveBounty();
    }
}
