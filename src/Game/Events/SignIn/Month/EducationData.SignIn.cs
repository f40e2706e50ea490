namespace Game.State;

/// <summary>The monthly sign-in: signing a day, and the pass that doubles the month.</summary>
partial class EducationData
{
    public event Action? claimedSignInEvent, paidSignInSuccEvent, paidSignInFailEvent;

    public event Action<SimpleRewardListConfig>? claimSignInPaidRewardEvent;

    /// <summary>Asks for the calendar to open as soon as no other window is in the way.</summary>
    public Action? needPopSignInWindowEvent { get; set; }

    public SignInDataRoot? signInDataRoot => SignInDataHandler.Instance.dataRoot;

    /// <summary>Keeps the calendar from opening by itself until the next start.</summary>
    public bool SparesCalendar { get; set; }

    public void saveSignIn() => addCacheData(EduModule.SignIn);

    /// <summary>Signs today or a missed day and gives its reward, twice with the pass. Null for any other day.</summary>
    public SimpleRewardListConfig? claimSignIn(SignInRewardData day)
    {
        if (signInDataRoot is not { currData: { } calendar, cycle: var month } || !calendar.rewardList.Contains(day))
            return null;
        if (day.id > calendar.dayOfMonth || !day.claim())
            return null;

        var given = instantiateReward(day.config.reward);
        claimReward(given, RewardChannel.SignIn);
        if (month.paid)
        {
            var again = instantiateReward(day.config.reward);
            claimReward(again, new RewardChannel(RewardChannel.SignIn, iapOrderId: month.iapOrderId));
            given = [.. given, .. again];
            given.merge();
        }

        claimedSignInEvent?.Invoke();
        saveSignIn();
        addCurrentPackDelay(1);
        return given;
    }

    public bool paidSignIn(IAPInstance? order = null)
    {
        if (signInDataRoot is not { currData: { } calendar, cycle: var month })
            return false;

        month.Buy(order?.orderId ?? -1);
        SimpleRewardListConfig owed = [.. calendar.config.paidReward, .. calendar.getPaidReward()];
        owed.merge();
        var given = instantiateReward(owed);
        claimReward(given, new RewardChannel(RewardChannel.SignIn, iapOrderId: month.iapOrderId), temp: true);
        claimSignInPaidRewardEvent?.Invoke(given);
        saveSignIn();
        paidSignInSuccEvent?.Invoke();
        return true;
    }

    public void onStartBattleGameOverBySignIn()
    {
        // On the first of a month, the clock hasn't turned the page yet.
        SaveIf(signInDataRoot?.updateByNtpTime(NTPManager.Instance.time) == true, saveSignIn);
        if (!SparesCalendar && signInDataRoot is { IsTodayUnsigned: true })
            needPopSignInWindowEvent?.Invoke();
    }

    private void startSignIn()
    {
        Sell(ShopProductType.signIn, (order, _) => paidSignIn(order), _ => paidSignInFailEvent?.Invoke());
        if (signInDataRoot == null || unlockSystemDataRoot.signInData is not { } gate)
            return;

        Scope.Listen(gate, it => it.unlockSystemAction += _ => onSignInUnlock());
        if (gate.isUnlock && signInDataRoot.currData == null)
            onSignInUnlock();
    }

    private void onSignInUnlock()
    {
        signInDataRoot!.unlock();
        saveSignIn();
    }
}
