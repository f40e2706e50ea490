namespace Game.State;

/// <summary>Offers the beginners' pack at some stages and after a defeat, sells it, and sends unclaimed days by mail.</summary>
partial class EducationData
{
    /// <summary>Gets the rewards of the first day, which have been given.</summary>
    public event Action<SimpleRewardListConfig>? beginnersPackPurchaseSuccessEvent;

    /// <summary>Raised when the hero has lost a battle of the main line.</summary>
    public event Action? onBattleFailAction;

    public BeginnersPackData beginnersPackData => BeginnersPackDataHandler.Instance.dataRoot;

    public BeginnersPackConfig beginnersPackConfig => beginnersPackData.config;

    private int BeginnersClaimEnd => NTPManager.Instance.time + beginnersPackConfig.validDaysSinceBuy * IC.OneDay;

    public void saveBeginnersPack() => addCacheData("beginnersPack");

    public void onBattleFail() => onBattleFailAction?.Invoke();

    public bool beginnerspackShouldRedDot() =>
        beginnersPackData.IsBought ? beginnersPackData.hasUnclaimedRewards() : !beginnersPackData.redPointedDuringThisLogin;

    /// <returns>Whether a purchase has begun.</returns>
    public bool purchaseBeginnersPack()
    {
        var pack = beginnersPackData;
        if (pack.IsBought || !pack.shouldShowEntry(StoreStage) || !pack.IsForStage(StoreStage))
            return false;

        buyIAP(beginnersPackConfig.Product);
        return true;
    }

    /// <returns>The given rewards.</returns>
    public SimpleRewardListConfig beginnersPackGetPackRewards(SimpleRewardListConfig goods, int vipPoint = 0)
    {
        var reward = GivePack(goods, vipPoint, new RewardChannel(RewardChannel.BeginnersPack), temp: true);
        saveBeginnersPack();
        return reward;
    }

    public void beginnersPackTryPopup()
    {
        beginnersPackData.markTriggeredToday();
        beginnersPackData.closingTime = NTPManager.Instance.time + beginnersPackConfig.displayHours * IC.OneHour;
        beginnersPackData.notifyRedPointStatusChange();
        saveBeginnersPack();
        PopupManager.Instance.AddPopupOption(PopupNodeOption.BeginnersPackWindow);
        PopupManager.Instance.TriggerPopupOption();
    }

    private void startBeginnersPackModule()
    {
        if (beginnersPackData is not { } pack)
            return; // the module is not listed

        SellByPrefix(ShopProductType.BeginnersPack, (_, product) => onBeginnersPackIapSucced(product));
        Scope.Listen(this, it =>
        {
            it.openGetSuccAction += FollowBeginnersDay;
            it.onBattleFailAction += beginnersPackOnBattleLoss;
        });
        Scope.Listen(pack.openData, it => it.updateEvent += onEntryTick);
        Scope.Listen(chapterData, it => it.maxStageChangeEvent += onBeginnersPackStageChange);
        Scope.Listen(SysLogicDataHandler.Instance.dataRoot, it => it.onOverrideParamsChanged += onOverrideParams);
        onOverrideParams(pack.module);

        // Older saves did not contain the day of the purchase.
        if (pack is { purchaseCycleIndex: IC.NotFound, packStats: [BeginnersPackStatus.Claimed, ..] })
        {
            (pack.purchaseCycleIndex, pack.closingTime) = (0, BeginnersClaimEnd);
            saveBeginnersPack();
        }
    }

    private void onOverrideParams(string module)
    {
        if (module == beginnersPackData.module)
            beginnersPackConfig.applyOverride(SysLogicDataHandler.Instance.dataRoot?.getOverrideParams(module));
    }

    private void FollowBeginnersDay(OpenData window)
    {
        if (window != beginnersPackData.everyDayOpenData)
            return;

        beginnersPackData.onOpenDataUpdate(window);
        saveBeginnersPack();
    }

    private void onBeginnersPackStageChange()
    {
        if (beginnersPackData.isTriggerStage(StoreStage) && beginnersPackData.shouldAutoPopup(StoreStage))
            beginnersPackTryPopup();
    }

    private void beginnersPackOnBattleLoss()
    {
        if (beginnersPackData.shouldPopupOnBattleLoss(StoreStage))
            beginnersPackTryPopup();
    }

    private bool onBeginnersPackIapSucced(ShopProductConfig product)
    {
        (beginnersPackData.purchaseTime, beginnersPackData.closingTime) = (NTPManager.Instance.time, BeginnersClaimEnd);
        var reward = beginnersPackGetPackRewards(beginnersPackConfig.packContent[0], product.VipPoint);
        beginnersPackData.onFirstDayClaimed();
        beginnersPackPurchaseSuccessEvent?.Invoke(reward);
        return true;
    }

    private void onEntryTick(OpenData window)
    {
        if (beginnersPackData.closingTime == IC.NotFound || NTPManager.Instance.time < beginnersPackData.closingTime)
            return;

        // After a computer has slept for days, the server's answer must first unlock the days that have passed.
        if (beginnersPackData.everyDayOpenData?.endTime < NTPManager.Instance.time)
            return;

        beginnersPackData.closingTime = IC.NotFound;
        beginnersPackCheckRewardReissuance();
        beginnersPackData.notifyRedPointStatusChange();
        saveBeginnersPack();
    }

    private void beginnersPackCheckRewardReissuance()
    {
        if (!beginnersPackData.hasUnclaimedRewards())
            return;

        var mail = addMailByReward(instantiateReward(beginnersPackData.TakeWaitingDays()));
        mail.name = LocalizedUtils.StringForKey("限时奖励补发");
        mail.desc = LocalizedUtils.StringForKey("限时奖励活动已结束，您有未领取的奖励见附件，请及时查收。");
        OpenEveryMailTab();
    }
}
