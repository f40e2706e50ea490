namespace Game.Store;

public enum BeginnersPackStatus
{
    Lock = 0,
    Unlock = 1,
    Claimed = 2,
}

/// <summary>Whether the beginners' pack is on offer or bought, and the claimed days.</summary>
public sealed partial class BeginnersPackData : UnitSimpleData<BeginnersPackConfig>, IHDData
{
    private const int DailyWindow = 200;
    private const int RepeatedTriggers = 9;

    /// <summary>For <see cref="purchaseCycleIndex"/>: bought before the server had sent the day.</summary>
    private const int UnknownPeriod = 0;

    public event Action? onBeginnersPackDataUpdated, redPointStatusChangeEvent;

    /// <summary>A <see cref="BeginnersPackStatus"/> for each day.</summary>
    public List<BeginnersPackStatus> packStats { get; private set; } = [];

    [Saved] public bool triggeredToday { get; private set; }

    /// <summary>In server seconds; -1 before the purchase.</summary>
    [Saved] public int purchaseTime { get; set; } = IC.NotFound;

    /// <summary>The end of the offer or of the time for claiming; -1 if neither is running.</summary>
    [Saved] public int closingTime { get; set; } = IC.NotFound;

    /// <summary>The daily period of the purchase; -1 before it.</summary>
    [Saved("currentCycleIndex")] public int purchaseCycleIndex { get; set; } = IC.NotFound;

    [Saved] public int lastLoginCycleIndex { get; private set; } = IC.NotFound;

    /// <summary>Whether the player has seen the offer since the game started.</summary>
    public bool redPointedDuringThisLogin { get; set; }

    public bool IsBought => purchaseTime != IC.NotFound;

    public OpenData? openData => OpenDataHandler.Find(config.open);

    public OpenData? everyDayOpenData => OpenDataHandler.Find(DailyWindow);

    public UnlockSystemData? unlockData => null;

    public string module => "beginnersPack";

    public string channel => module;

    public string redPointKey => RedPointKey.beginnersPack;

    public int configId => config.id;

    public string name => config.name;

    public HDAppearanceConfig appearance => config.appearance;

    public List<string> activeModule => config.activeModule;

    public int order => config.id + 1000;

    public bool isOpen => openData?.isOpen ?? true;

    public bool display => true;

    public int maxDay => 0;

    /// <summary>None, as it has no runs: days that were not claimed in time are mailed by a clock of their own.</summary>
    public int RunPeriod => 0;

    public IEnumerable<IGoal> Goals => [];

    private static int Now => NTPManager.Instance.time;

    public bool IsForStage(int stage) => config.unlockLv <= stage && stage <= config.lvUpperLimit;

    public bool hasUnclaimedRewards() => IsBought && packStats.Contains(BeginnersPackStatus.Unlock);

    public bool shouldShowEntry(int playerMaxStage) => (IsBought || playerMaxStage <= config.lvUpperLimit)
        && Now < closingTime && packStats.Exists(static day => day != BeginnersPackStatus.Claimed);

    public bool shouldAutoPopup(int playerMaxStage) =>
        MayPopUp(playerMaxStage) && openData is { isOpen: true } && Now >= closingTime;

    public bool shouldPopupOnBattleLoss(int maxLevel) => MayPopUp(maxLevel) && closingTime < Now;

    public bool isTriggerStage(int stage) => IsForStage(stage) && (stage == config.unlockLv
        || Enumerable.Range(0, RepeatedTriggers).Any(step => stage == config.lvLowerLimit + step * config.lvInterval));

    public void markTriggeredToday() => triggeredToday = true;

    public void notifyRedPointStatusChange() => redPointStatusChangeEvent?.Invoke();

    public void onFirstDayClaimed()
    {
        purchaseCycleIndex = everyDayOpenData?.model?.Period ?? UnknownPeriod;
        markAsClaimed(0);
    }

    public void markAsClaimed(int dayIndex)
    {
        if (dayIndex < 0 || dayIndex >= packStats.Count)
        {
            Log.Error($"[BeginnersPack] Invalid day index for claiming pack rewards: {dayIndex}");
            return;
        }

        packStats[dayIndex] = BeginnersPackStatus.Claimed;
        onBeginnersPackDataUpdated?.Invoke();
    }

    /// <summary>Marks every available day as claimed.</summary>
    /// <returns>The rewards, which the caller has to give.</returns>
    public SimpleRewardListConfig TakeWaitingDays()
    {
        var goods = new SimpleRewardListConfig();
        foreach (var (day, content) in config.packContent.Take(packStats.Count).Index())
        {
            if (packStats[day] != BeginnersPackStatus.Unlock)
                continue;

            goods.add(content);
            markAsClaimed(day);
        }

        return goods;
    }

    /// <summary>A new day allows another popup, and unlocks a further day of a bought pack.</summary>
    public void onOpenDataUpdate(OpenData openData)
    {
        if (openData != everyDayOpenData || openData.model is not { Period: var period })
            return;

        if (lastLoginCycleIndex != period)
            (lastLoginCycleIndex, triggeredToday) = (period, false);
        if (!IsBought || purchaseCycleIndex == period || purchaseCycleIndex == IC.NotFound)
            return;

        if (purchaseCycleIndex == UnknownPeriod)
            purchaseCycleIndex = period - (int)Math.Ceiling(Math.Max(0.0, openData.beginTime - purchaseTime) / IC.OneDay);
        for (var day = 0; day <= period - purchaseCycleIndex && day < packStats.Count; day++)
            packStats[day] = (BeginnersPackStatus)Math.Max((int)packStats[day], (int)BeginnersPackStatus.Unlock);
        onBeginnersPackDataUpdated?.Invoke();
        notifyRedPointStatusChange();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["packStats"] = packStats.ConvertAll(static object? (day) => (int)day);
        return base.toCacheData();
    }

    private bool MayPopUp(int stage) => !IsBought && !triggeredToday && IsForStage(stage) && packStats.Count > 0;

    protected override void Load(Dictionary<string, object?>? saved)
    {
        var days = saved.intListValue("packStats") ?? [];
        packStats = [.. config.packContent.Select((_, day) => (BeginnersPackStatus)days.ElementAtOrDefault(day))];
        redPointedDuringThisLogin = false;
    }
}
