namespace Game.Events;

/// <summary>The login bonus: each day of a period on which the player comes opens one row, with a free and an advanced reward.</summary>
public sealed partial class LoginBonusDataRoot : UnitSimpleData<LoginBonusConfigRoot>, ITrackOwner
{
    private const int UsualConfig = 1;
    private const int StageForSecondDay = 200;

    private List<LoginBonusDayData> days = [];
    private bool hasAdvanced;

    public event Action? unlockSystemEvent, newPeriodEvent, loginDaysChangeEvent, anyRewardStateChangeEvent;

    [Saved] public bool isUnlock { get; private set; }

    /// <summary>The period of <see cref="openData"/> to which the data belongs.</summary>
    [Saved] public int period { get; private set; }

    public int loginDays { get; private set; }

    /// <summary>The period of <see cref="dayOpenData"/> that was counted last.</summary>
    [Saved] public int lastLoginDayOpenPeriod { get; private set; }

    public int activeRewardConfigId { get; private set; } = UsualConfig;

    public int iapOrderId { get; private set; } = -1;

    public bool isPaid => iapOrderId != -1;

    public OpenData? openData { get; private set; }

    public OpenData? dayOpenData { get; private set; }

    public Dictionary<int, LoginBonusDayData> activeDayDatas { get; } = [];

    public LoginBonusConfig? activeConfig => config.Configs.GetValueOrDefault(activeRewardConfigId);

    public string module => EduModule.LoginBonus;

    public RewardChannel rewardChannel => LoginBonusDataHandler.rewardChannel;

    public IReadOnlyList<ITrackRow> Rows => days;

    public int TrackCount => 2;

    public bool HasBought(RewardTrack track) => hasAdvanced;

    public bool anyRewardClaimable() => days.Exists(day => this.HasReady(day));

    public bool shouldShowSideButton() => isUnlock && openData is { isOpen: true };

    public bool checkUnlockSystem(int accountLoginDays, int accountMaxStage) =>
        !isUnlock && accountLoginDays >= (accountMaxStage >= StageForSecondDay ? 2 : 3);

    public void unlockSystem()
    {
        if (isUnlock)
            return;

        isUnlock = true;
        unlockSystemEvent?.Invoke();
    }

    public bool checkNewPeriod() => openData?.model is { Period: >= 0 } model && model.Period != period;

    /// <summary>At midnight false until the server has told the new day.</summary>
    public bool checkNewLoginDay() => dayOpenData is { remainTime: > 0, model: { } model } && model.Period != lastLoginDayOpenPeriod;

    public void nextPeriod()
    {
        // The bonus opens for him in the middle of a period. The days before count as well, or he couldn't finish his first one.
        var window = openData!.model!;
        var missed = period == 0 ? openData.Day - 1 : 0;
        period = window.Period;
        activeRewardConfigId = config.Configs.Values
            .Where(it => it.Time >= 0 && it.Time < window.BeginTime).MaxBy(static it => it.Time)?.id ?? UsualConfig;
        LoadDays(null);
        (hasAdvanced, iapOrderId, lastLoginDayOpenPeriod) = (false, -1, 0);
        setLoginDay(missed);
        newPeriodEvent?.Invoke();
    }

    public void addLoginDay()
    {
        lastLoginDayOpenPeriod = dayOpenData?.model?.Period ?? lastLoginDayOpenPeriod;
        setLoginDay(loginDays + 1);
    }

    public void Buy(int orderId)
    {
        (hasAdvanced, iapOrderId) = (true, orderId);
        anyRewardStateChangeEvent?.Invoke();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("loginDays", loginDays);
        cacheData.setInt("iapOrderId", iapOrderId);
        cacheData.setInt("activeRewardConfigId", activeRewardConfigId);
        List<object?> tracks = [LoginBonusConfigRoot.FreeRewardType];
        cacheData["unlockedRewardTypes"] = hasAdvanced ? [.. tracks, LoginBonusConfigRoot.AdvancedRewardType] : tracks;
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        var windows = OpenDataHandler.Instance.dataRoot;
        (openData, dayOpenData) = (windows?.getData(config.Open), windows?.getData(config.DayOpen));
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        iapOrderId = saved == null ? -1 : saved.intValue("iapOrderId");
        activeRewardConfigId = saved.intValue("activeRewardConfigId", UsualConfig);
        if (activeConfig == null)
            activeRewardConfigId = UsualConfig;
        hasAdvanced = saved.stringListValue("unlockedRewardTypes")?.Contains(LoginBonusConfigRoot.AdvancedRewardType) == true;
        LoadDays(saved);
        setLoginDay(saved.intValue("loginDays"));
    }

    /// <summary>The rows of the active table. Another one may have more or fewer.</summary>
    private void LoadDays(Dictionary<string, object?>? saved)
    {
        activeDayDatas.Clear();
        loadUserDataByDict<LoginBonusDayConfig, LoginBonusDayData>(saved, "data", activeDayDatas, activeConfig?.DayConfigs);
        days = activeDayDatas.ById();
        foreach (var day in days)
            day.claimRewardStateChangeEvent += () => anyRewardStateChangeEvent?.Invoke();
    }

    private void setLoginDay(int count)
    {
        loginDays = Math.Clamp(count, 0, days.Count);
        foreach (var day in days)
            day.unlock = day.id <= loginDays;
        loginDaysChangeEvent?.Invoke();
        anyRewardStateChangeEvent?.Invoke();
    }
}
