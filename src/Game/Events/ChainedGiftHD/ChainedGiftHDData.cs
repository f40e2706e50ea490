namespace Game.Events;

/// <summary>The player's progress in the event's gift chain.</summary>
public sealed partial class ChainedGiftHDData : UnitSimpleData<ChainedGiftHDConfig>, IHDData
{
    /// <summary>The chain has moved on or started over, or the event has opened or closed.</summary>
    public event Action? redPointStatusChangeEvent;

    public event Action? onActivityStartEvent;

    /// <summary>Index of the pack that can be taken next.</summary>
    [Saved("packIdx")] public int currentUnlockedPackIndex { get; private set; }

    /// <summary>The period to which this progress belongs.</summary>
    [Saved] public int currentCycleIndex { get; private set; }

    /// <summary>The period in which the last purchase was begun.</summary>
    [Saved] public int payCycleIndex { get; set; }

    [Saved] public bool isActivityOpen { get; private set; }

    /// <summary>Packs that the save marks as bought in this period, with the server time. They can't be taken again.</summary>
    public Dictionary<string, int> purchaseHistory { get; private set; } = [];

    public IReadOnlyList<ChainedGiftPricedPackConfig> Packs => config.getActiveGroup(currentCycleIndex)?.packs ?? [];

    /// <summary>The next pack; null when all are taken.</summary>
    public ChainedGiftPricedPackConfig? Head => Packs.ElementAtOrDefault(currentUnlockedPackIndex);

    public bool showRedPoint => openData is { isOpen: true } && IsHeadFree;

    public int RunPeriod => currentCycleIndex;

    public IEnumerable<IGoal> Goals =>
        Packs.Select(pack => new Goal(() => Head == pack && IsHeadFree, pack.items, increasePackIndex));

    public string module => EduModule.ChainedGiftHD;

    public string channel => EduModule.ChainedGiftHD;

    public int configId => config.id;

    public string name => config.name;

    public HDAppearanceConfig appearance => config.appearance;

    public List<string> activeModule => config.activeModule;

    public int order => id + 1000;

    public bool isOpen => openData?.isOpen ?? true;

    public bool display => true;

    public OpenData? openData => OpenDataHandler.Find(config.open);

    public UnlockSystemData? unlockData => UnlockSystemDataHandler.Instance.dataRoot?.hdUnlockData;

    public string redPointKey => RedPointKey.ChainedGiftHD;

    public int maxDay => 0;

    private bool IsHeadFree => Head is { IsFree: true } pack && !purchaseHistory.ContainsKey(pack.packId);

    public void increasePackIndex()
    {
        currentUnlockedPackIndex++;
        redPointStatusChangeEvent?.Invoke();
    }

    /// <returns>Whether the chain has started over.</returns>
    public bool onOpenDataUpdate(OpenData window)
    {
        if (window.id != config.open || window.model is not { } model)
            return false;

        var (opens, isNewPeriod) = (window.isOpen && !isActivityOpen, window.isOpen && model.Period != currentCycleIndex);
        isActivityOpen = window.isOpen;
        if (isNewPeriod)
        {
            currentCycleIndex = model.Period;
            clearData();
        }

        if (opens || isNewPeriod) // the player may have been away while the event was closed
            onActivityStartEvent?.Invoke();
        redPointStatusChangeEvent?.Invoke();
        return isNewPeriod;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["purchaseHistory"] = purchaseHistory.ToDictionary(static pack => pack.Key, static pack => (object?)pack.Value);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        clearData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        purchaseHistory = parameters.stringIntDictValue("purchaseHistory");
    }

    private void clearData() => (currentUnlockedPackIndex, purchaseHistory) = (0, []);
}

public enum ChainedGiftHDErrorCode { PaymentFailure = 100, ActivityNotOpen, InvalidPackIndex, PackAlreadyPurchased }
