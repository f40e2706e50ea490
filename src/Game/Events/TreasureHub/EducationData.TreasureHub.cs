namespace Game.State;

/// <summary>
/// The treasure hub: unlocks with the first of its bonuses, counts the luxury tracks bought in them, and rewards that count.
/// </summary>
partial class EducationData
{
    /// <summary>The hub was unlocked, or one of its bonuses has opened or closed.</summary>
    public event Action? treasureHubUnlockEvent;

    public event Action? treasureHubAccRewardStateUpdateEvent, treasureHubAccRewardClaimEvent;

    public TreasureHubConfigRoot treasureHubConfigRoot => TreasureHubDataHandler.Instance.configRoot;

    public TreasureHubDataRoot treasureHubDataRoot => TreasureHubDataHandler.Instance.dataRoot;

    public void saveTreasureHub() => addCacheData(EduModule.TreasureHub);

    /// <summary>The bonuses that are open, in the order in which the hub shows them.</summary>
    public List<TreasureHubEntryConfig> getOpenEntryConfigs() =>
        treasureHubDataRoot.isUnlock ? treasureHubConfigRoot.treasureEntryConfigList.FindAll(checkTreasureEntryOpen) : [];

    /// <summary>Claims all rewards that are ready, provided that the tapped one is.</summary>
    public SimpleRewardListConfig? claimAccReward(TreasureHubAccRewardData clickedAccRewardData)
    {
        if (clickedAccRewardData.status != TreasureHubAccRewardData.StatusCanClaim)
            return null;

        SimpleRewardListConfig given = [];
        foreach (var one in treasureHubDataRoot.accumulatedRewardData.claimAccReward())
            given.add(instantiateReward(one.reward));
        claimReward(given, LoginBonusDataHandler.rewardChannel, temp: true);
        saveTreasureHub();
        treasureHubAccRewardClaimEvent?.Invoke();
        treasureHubAccRewardStateUpdateEvent?.Invoke();
        return given;
    }

    private void startTreasureHub()
    {
        if (TreasureHubDataHandler.Instance.dataRoot is not { } root)
            return;

        var (login, trial, equipment) = (loginBonusDataRoot, TrialBonusDataHandler.Instance.dataRoot, EquipmentBonusDataHandler.Instance.dataRoot);
        Scope.Listen(login, it => it.unlockSystemEvent += onTreasureHubRelatedUnlockChanged);
        foreach (var gate in new[] { trial?.unlockData, equipment?.unlockData })
            Scope.Listen(gate, it => it.unlockSystemAction += _ => onTreasureHubRelatedUnlockChanged());
        foreach (var window in new[] { login?.openData, trial?.openData, equipment?.openData })
            Scope.Listen(window, it => it.changeOpenAction += _ => treasureHubUnlockEvent?.Invoke());
        Scope.Listen(this, it =>
        {
            it.paidLoginBonusEvent += _ => updateTreasureHubAfterPurchase();
            it.paidTrialBonusEvent += _ => updateTreasureHubAfterPurchase();
            it.paidEquipmentBonusSuccEvent += _ => updateTreasureHubAfterPurchase();
        });

        // A bonus may have unlocked before these listeners were added.
        if (!root.isUnlock && checkTreasureHubShouldUnlock())
            onTreasureHubRelatedUnlockChanged();
    }

    private void onTreasureHubRelatedUnlockChanged()
    {
        if (!treasureHubDataRoot.isUnlock)
        {
            treasureHubDataRoot.unlock();
            saveTreasureHub();
        }

        treasureHubUnlockEvent?.Invoke();
    }

    private void updateTreasureHubAfterPurchase()
    {
        var hasEarned = treasureHubDataRoot.accumulatedRewardData.addAccumulatedOpenCount();
        saveTreasureHub();
        if (hasEarned)
            treasureHubAccRewardStateUpdateEvent?.Invoke();
    }

    private bool checkTreasureEntryOpen(TreasureHubEntryConfig entry) => entry.TreasureType switch
    {
        TreasureType.ValueTreasure => loginBonusDataRoot?.shouldShowSideButton() == true,
        TreasureType.TrialTreasure => trialBonusDataRoot.isOpen,
        TreasureType.EquipmentTreasure => equipmentBonusDataRoot.isOpen,
        _ => false,
    };

    private bool checkTreasureEntryUnlocked(TreasureHubEntryConfig entry) => entry.TreasureType == TreasureType.ValueTreasure
        ? loginBonusDataRoot is { isUnlock: true }
        : unlockSystemDataRoot.getData(entry.UnlockSystemId) is { isUnlock: true };

    private bool checkTreasureHubShouldUnlock() => treasureHubConfigRoot.treasureEntryConfigList.Exists(checkTreasureEntryUnlocked);

    /// <summary>For saves from before the hub existed: counts the purchases made until then.</summary>
    private void fixTreasureHubOldPlayerData()
    {
        if (treasureHubDataRoot is not { } root || (!root.isUnlock && !checkTreasureHubShouldUnlock()))
            return;

        var wasLocked = !root.isUnlock;
        root.unlock();
        var isChanged = root.accumulatedRewardData.setAccumulatedOpenCount(getTreasureHubAccumulatedPurchaseCount());
        saveTreasureHub();
        if (wasLocked)
            treasureHubUnlockEvent?.Invoke();
        if (isChanged)
            treasureHubAccRewardStateUpdateEvent?.Invoke();
    }

    private int getTreasureHubAccumulatedPurchaseCount() => treasureHubConfigRoot.ShopProductIds
        .Select(id => shopProductConfigRoot.getConfig(id)?.ProductIdentifier)
        .Sum(product => Orders.Count(order => order.isPurchased && order.productId == product));
}
