namespace Game.State;

/// <summary>The login bonus: its unlock, its periods and days as the server tells them, and the sale of its advanced track.</summary>
partial class EducationData
{
    /// <summary>
    /// Whether the period was checked since the login. Only then is it known to which period a new day belongs.
    /// </summary>
    private bool didLoginBonusPeriodCheckAfterLogin;

    /// <summary>The advanced track was bought. Carries the VIP points given for it.</summary>
    public event Action<SimpleRewardListConfig>? paidLoginBonusEvent;

    public event Action? paidLoginBonusFailEvent;

    public LoginBonusDataRoot? loginBonusDataRoot => LoginBonusDataHandler.Instance.dataRoot;

    public ShopProductConfig? loginBonusShopProductConfig => shopProductConfigRoot.getConfigByType(ShopProductType.loginBonus);

    public void saveLoginBonus() => addCacheData(EduModule.LoginBonus);

    public void unlockLoginBonus()
    {
        loginBonusDataRoot?.unlockSystem();
        saveLoginBonus();
    }

    public void buyLoginBonusRewardType()
    {
        if (loginBonusShopProductConfig is { } product && loginBonusDataRoot?.HasBought(RewardTrack.Paid) == false)
            buyIAP(product);
    }

    public bool paidLoginBonus(IAPInstance? order = null)
    {
        if (loginBonusDataRoot is not { } bonus)
            return false;

        bonus.Buy(order?.orderId ?? -1);
        SimpleRewardListConfig points = [new(SimpleRewardType.Resource, Resource.VIPPoint, loginBonusShopProductConfig?.VipPoint ?? 0)];
        claimReward(points, bonus.rewardChannel);
        paidLoginBonusEvent?.Invoke(points);
        saveLoginBonus();
        return true;
    }

    private void startLoginBonus()
    {
        Sell(ShopProductType.loginBonus, (order, _) => paidLoginBonus(order), _ => paidLoginBonusFailEvent?.Invoke());
        if (loginBonusDataRoot is not { } bonus)
            return;

        didLoginBonusPeriodCheckAfterLogin = false;
        if (statisticData?.tryGetPlayerMaxStage(bonus.module, out _) == false)
            statisticSavePlayerMaxStage(bonus.module);
        Scope.Listen(this, it => it.openGetSuccAction += loginBonusOpenGetSucc);
        Scope.Listen(bonus, it => it.unlockSystemEvent += loginBonusCheckNewPeriodProcess);
        Scope.Listen(chapterData, it => it.maxStageChangeEvent += updateLoginBonusUnlockState);
        Scope.Listen(playerData, it => it.loginDayChangeEvent += updateLoginBonusUnlockState);
        updateLoginBonusUnlockState();
    }

    private void updateLoginBonusUnlockState()
    {
        if (loginBonusDataRoot!.checkUnlockSystem(playerData?.loginDay ?? 0, chapterData?.maxStage ?? 0))
            unlockLoginBonus();
    }

    private void loginBonusOpenGetSucc(OpenData window)
    {
        if (window == loginBonusDataRoot!.openData)
            loginBonusCheckNewPeriodProcess();
        else if (window == loginBonusDataRoot.dayOpenData && didLoginBonusPeriodCheckAfterLogin)
            loginBonusCheckNewLoginDayProcess();
    }

    private void loginBonusCheckNewPeriodProcess()
    {
        if (loginBonusDataRoot is not { isUnlock: true } bonus)
            return;

        var isFirst = !didLoginBonusPeriodCheckAfterLogin;
        didLoginBonusPeriodCheckAfterLogin = true;
        if (bonus.checkNewPeriod())
            loginBonusNewPeriod(bonus);
        else if (isFirst)
            loginBonusCheckNewLoginDayProcess();
    }

    private void loginBonusCheckNewLoginDayProcess()
    {
        if (loginBonusDataRoot is not { isUnlock: true } bonus || !bonus.checkNewLoginDay())
            return;

        bonus.addLoginDay();
        saveLoginBonus();
    }

    private void loginBonusNewPeriod(LoginBonusDataRoot bonus)
    {
        MailLeftovers(bonus, "超值宝藏补发", "超值宝藏本期活动已结束，您有未领取的奖励见附件，请及时查收。");
        bonus.nextPeriod();
        statisticSavePlayerMaxStage(bonus.module); // the value of lucky boxes depends on it until the next period
        loginBonusCheckNewLoginDayProcess();
        saveLoginBonus();
    }
}
