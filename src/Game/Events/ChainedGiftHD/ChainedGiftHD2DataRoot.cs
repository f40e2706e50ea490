namespace Game.Events;

/// <summary>The player's progress in the weekly gift chain, and the themes of orders that are not yet delivered.</summary>
public sealed partial class ChainedGiftHD2DataRoot : UnitSimpleData<ChainedGiftHD2ConfigRoot>
{
    public event Action? rewardStateChangedEvent;

    /// <summary>Raised while the old row can still be read.</summary>
    public event Action? RoundEnding;

    public OpenData? openData => OpenDataHandler.Find(config.OpenId);

    [Saved] public bool isModuleUnlocked { get; private set; }

    [Saved] public int period { get; private set; }

    [Saved] public string? currentTheme { get; private set; }

    public List<ChainedGiftHD2SlotData> currentSlots { get; private set; } = [];

    [Saved] public int currentSlotIndex { get; private set; }

    /// <summary>The theme in which the last purchase was begun.</summary>
    [Saved] public string? pendingPurchaseTheme { get; private set; }

    /// <summary>The theme in which each undelivered order was placed, by order id.</summary>
    public Dictionary<int, string?> purchasePendingDict { get; private set; } = [];

    /// <summary>The next gift; null when all are taken.</summary>
    public ChainedGiftHD2SlotData? Head => currentSlots.ElementAtOrDefault(currentSlotIndex);

    public ChainedGiftHD2RewardConfig? GiftOf(ChainedGiftHD2SlotData? slot) => config.getRewardConfig(currentTheme, slot?.rewardID ?? 0);

    /// <summary>The free gifts that he could have taken, one after another.</summary>
    public IEnumerable<IGoal> Goals => currentSlots.Select(
        slot => new Goal(() => slot == Head && isHeadFree(), GiftOf(slot)?.getRewardListConfig() ?? [], TakeHead));

    public bool isHeadFree() => Head is { isUnlocked: true } && GiftOf(Head) is { IsFree: true };

    public void recordPendingPurchase() => pendingPurchaseTheme = currentTheme;

    /// <returns>Whether this call unlocked the chain.</returns>
    public bool unlockModule()
    {
        if (isModuleUnlocked)
            return false;

        isModuleUnlocked = true;
        checkAndRefreshRound();
        return true;
    }

    /// <returns>Whether the server has named another period, so that the chain started over.</returns>
    public bool checkAndRefreshRound()
    {
        if (!isModuleUnlocked || openData?.model is not { } model || model.Period == period)
            return false;

        RoundEnding?.Invoke();
        resetAllSlots(model.Period);
        return true;
    }

    /// <summary>Marks the next gift as taken, which opens the one behind it.</summary>
    public void TakeHead()
    {
        Head!.claim();
        currentSlotIndex++;
        Head?.unlock();
        rewardStateChangedEvent?.Invoke();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["purchasePendingDict"] = purchasePendingDict.ToDictionary(static one => $"{one.Key}", static one => (object?)one.Value);
        cacheData["currentSlots"] = currentSlots.ConvertAll(static slot => (object?)slot.Saved);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        purchasePendingDict = (saved.dictionaryValue("purchasePendingDict") ?? [])
            .ToDictionary(static one => int.Parse(one.Key), static one => one.Value as string);
        currentSlots = [.. (saved.listValue("currentSlots") ?? []).OfType<Dictionary<string, object?>>()
            .Select(static slot => new ChainedGiftHD2SlotData(slot.intValue("rewardID"), (ChainedGiftHD2SlotDataStatus)slot.intValue("status")))];
    }

    private void resetAllSlots(int newPeriod)
    {
        (period, currentSlotIndex) = (newPeriod, 0);
        currentTheme = getTheme();
        var gifts = config.getActiveRound(currentTheme)?.RewardConfigs.Count ?? 0;
        currentSlots = [.. Enumerable.Range(1, gifts).Select(static id => new ChainedGiftHD2SlotData(id))];
        Head?.unlock();
    }

    private string? getTheme() =>
        period >= 1 && config.GiftThemeSequence is { Count: > 0 } themes ? themes[(period - 1) % themes.Count] : null;
}
