namespace Game.State;

/// <summary>Patron cards: gives days of them, and tells the main screen when one pays.</summary>
partial class EducationData
{
    public event Action<PatronData>? needClaimPatronEvent;

    public PatronDataRoot patronDataRoot => PatronDataHandler.Instance.dataRoot;

    public List<PatronData> PatronCards => patronDataRoot?.dataList ?? [];

    /// <summary>The card and the number of days of a reward entry; null, with an error, for an unknown card.</summary>
    public (PatronData Card, int Days)? PatronOf(SimpleRewardConfig entry)
    {
        if (patronDataRoot?.config.shopItems.GetValueOrDefault(entry.rewardId) is { } item
            && patronDataRoot.getData(item.objId) is { } card)
            return (card, (int)(item.day * entry.count));

        Log.Error($"未知的月卡商店类型{entry.rewardId}");
        return null;
    }

    /// <summary>Cards can be renewed in their last days.</summary>
    public bool IsPatronOnSale(PatronData card) => storeDataRoot.dataList.Exists(item => !item.cost.limit.inCooldown
        && item.config.reward.Any(one => one.rewardType == SimpleRewardType.Patron && PatronOf(one)?.Card == card));

    public void activatePatron(PatronData patron, int days)
    {
        patron.activateOrAddTime(days);
        savePatron();
    }

    public void claimPatronData(PatronData patron) => SaveIf(patron.claimDailyReward(), savePatron);

    public void savePatron() => addCacheData("patron");

    private void startPatron()
    {
        foreach (var card in PatronCards)
            Scope.Listen(card, it => it.refreshEvent += checkNeedClaimPatronData);
        Scope.Listen(mainNode, it => it.startMainBattleEndEvent += patronOnStartMainBattleEnd);
    }

    private void patronOnStartMainBattleEnd() => PatronCards.ForEach(checkNeedClaimPatronData);

    private void checkNeedClaimPatronData(PatronData patron)
    {
        if (!patron.claimedToday)
            needClaimPatronEvent?.Invoke(patron);
    }
}
