namespace Game.State;

/// <summary>Counts spent tickets for the trial bonus, sells its luxury track, and starts it over with each cycle.</summary>
partial class EducationData
{
    /// <summary>The luxury track was bought. Carries the VIP points given for it.</summary>
    public event Action<SimpleRewardListConfig>? paidTrialBonusEvent;

    public TrialBonusDataRoot trialBonusDataRoot => TrialBonusDataHandler.Instance.dataRoot;

    public ShopProductConfig? trialBonusShopProductConfig =>
        shopProductConfigRoot.getConfig(trialBonusDataRoot.buyData.config.ShopProductId);

    public void saveTrialBonus() => addCacheData(EduModule.TrialBonus);

    /// <returns>Whether a purchase was started.</returns>
    public bool buyTrialBonusLuxuryReward() => BuyLuxuryTrack(trialBonusDataRoot, trialBonusShopProductConfig);

    /// <returns>Whether the bonus was open, so that the tickets were counted.</returns>
    public bool addTrialBonusTicketConsumeCount(int addCount)
    {
        if (trialBonusDataRoot is not { isOpen: true } bonus)
            return false;

        bonus.addTrialTicketConsumeCount(addCount);
        saveTrialBonus();
        return true;
    }

    private void startTrialBonus()
    {
        if (TrialBonusDataHandler.Instance.dataRoot is not { unlockData: { } gate, openData: { } window })
            return;

        Sell(ShopProductType.trialBonus, paidTrialBonus);
        Scope.Listen(this, it => it.openGetSuccAction += answered =>
        {
            if (answered == window)
                refreshTrialBonusCycle();
        });
        Scope.Listen(window, it => it.changeOpenAction += _ => refreshTrialBonusCycle());
        Scope.Listen(gate, it => it.unlockSystemAction += _ => refreshTrialBonusCycle());
    }

    private void refreshTrialBonusCycle()
    {
        var bonus = trialBonusDataRoot;
        if (bonus is { isOpen: true, openData.model: { } model } && model.Period != bonus.cycleNum)
        {
            MailLeftovers(bonus, "试炼宝藏补发", "试炼宝藏本期活动已结束，您有未领取的奖励见附件，请及时查收。");
            bonus.refreshCycle(model.Period);
            saveTrialBonus();
        }

        bonus.Tell();
    }

    private bool paidTrialBonus(IAPInstance order, ShopProductConfig product)
    {
        if (!trialBonusDataRoot.buyLuxuryReward(order.orderId))
            return true;

        var points = GrantBonusVipPoints(trialBonusDataRoot, product);
        paidTrialBonusEvent?.Invoke(points);
        return true;
    }
}
