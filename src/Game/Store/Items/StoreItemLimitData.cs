using static Game.Store.StoreItemLimitType;

namespace Game.Store;

/// <summary>Counts the purchases at one price, and tells when it is sold out and available again.</summary>
public sealed partial class StoreItemLimitData : UnitSimpleData<StoreItemLimitConfig>, IUpdateTimeObject
{
    private int targetTime;
    private int openDataPeriod;

    /// <summary>Raised each second while there is a countdown.</summary>
    public event Action? updateEvent;

    /// <summary>Raised when it is sold out, on sale again, or counts from 0 again.</summary>
    public event Action? cooldownStatusChangeEvent;

    /// <summary>Number of purchases in this period.</summary>
    [Saved] public int curCount { get; private set; }

    /// <summary>Whether it is sold out or off.</summary>
    public bool inCooldown { get; private set; }

    /// <summary>Whether it has been activated at least once.</summary>
    [Saved("ha")] public bool hasActivated { get; private set; }

    /// <summary>Additional purchases in each period, by their sources.</summary>
    public Dictionary<string, int> extraCounts { get; private set; } = [];

    public int extraCount => extraCounts.Values.Sum();

    public UpdateTimeObject? timeObject { get; private set; }

    public OpenData? openData { get; private set; }

    /// <summary>Number of purchases in a period; -1 for any.</summary>
    public int count => config.count == IC.NotFound ? IC.NotFound : config.count + extraCount;

    /// <summary>Not below 0, though a new version may sell fewer than he has bought.</summary>
    public int remainCount => Math.Max(0, count - curCount);

    /// <summary>Seconds until the timer or the schedule ends, whichever is first.</summary>
    public int remainTime => timeObject != null && openData != null
        ? Math.Min(timeObject.remainTime, openData.remainTime)
        : timeObject?.remainTime ?? openData?.remainTime ?? 0;

    public UpdateTimeType updateTimeType => config.type switch
    {
        Cooldown => UpdateTimeType.Interval,
        Day => UpdateTimeType.Day,
        Week => UpdateTimeType.Week,
        _ => config.NeedsActivation ? config.timeType : UpdateTimeType.None,
    };

    /// <summary>Whether it is off because the arena has another theme.</summary>
    public bool IsOutOfSeason => config.ThemeWeapon != null && inCooldown && !IsBoughtOut;

    private bool IsBoughtOut => count != IC.NotFound && curCount >= count;

    /// <summary>Counts one purchase, whatever its number of items.</summary>
    public void onPurchase()
    {
        if (config.type == None)
            return;

        curCount++;
        if (IsBoughtOut)
            inactivate();
    }

    /// <returns>Whether it was off.</returns>
    public bool activate()
    {
        if (config.type is BWHD or NeedActivateNoReset && curCount >= config.count)
            return false;

        var (wasOff, wasBought) = (inCooldown, curCount > 0);
        curCount = 0;
        if (config.NeedsActivation)
            timeObject?.start(invoke: false);
        if (wasOff)
            SwitchOn();
        else if (wasBought)
            cooldownStatusChangeEvent?.Invoke(); // the price may depend on the count
        return wasOff;
    }

    public void inactivate()
    {
        if (inCooldown)
            return;

        inCooldown = true;
        if (config.type != NeedActivate)
            timeObject?.start(invoke: false);
        cooldownStatusChangeEvent?.Invoke();
    }

    /// <summary>Called when its shelf refreshes.</summary>
    /// <returns>Whether that has changed anything.</returns>
    public bool reset(EducationData educationData)
    {
        switch (config.type)
        {
            case Day or Week or Month or Cooldown or LimitCount when curCount > 0 || inCooldown:
                activate();
                return true;
            case BWHD or NeedActivate or NeedActivateNoReset when !inCooldown:
                inactivate();
                return true;
            case ThemeFist or ThemeSword or ThemeBlade or ThemeStick:
                Switch(ArenaSeason.Of(educationData)?.WeaponType == config.ThemeWeapon);
                return true;
            default:
                return false;
        }
    }

    public void initByEducationData(EducationData educationData)
    {
        if (config.ThemeWeapon != null)
            reset(educationData);
    }

    public void resetByBWHDOpenData(OpenData? openData)
    {
        if (config.type == BWHD)
            Switch(openData is { isOpen: true });
    }

    /// <returns>Whether it has changed.</returns>
    public bool setExtraCount(string key, int count)
    {
        if (extraCounts.GetValueOrDefault(key) == count)
            return false;

        extraCounts[key] = count;
        SwitchOn();
        return true;
    }

    /// <summary>The source sentence for a tap on a price that is sold out or off.</summary>
    public string getCooldownLabel() => IsOutOfSeason ? "英雄大会轮到这门武器时才卖"
        : config.type is BWHD or LimitCount ? "商品已售磬" : "商品已售磬,请等待刷新";

    public bool updateByNtpTime(int ntpTime)
    {
        var period = openData?.model?.Period ?? openDataPeriod;
        var changed = period != openDataPeriod;
        openDataPeriod = period;
        changed |= timeObject?.updateByNtpTime(ntpTime) ?? false;
        if (timeObject != null || openData != null)
            updateEvent?.Invoke();
        return changed;
    }

    public override void clean() => openData?.changeOpenAction -= OnWindowTurn;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("inCooldown", inCooldown);
        cacheData.setInt("targetTime", timeObject?.targetTime ?? 0);
        cacheData.setDict("ecs", extraCounts);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        inCooldown = config.NeedsActivation;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        targetTime = parameters.intValue("targetTime");
        extraCounts = parameters.stringIntDictValue("ecs");
        // A new version may sell another number.
        inCooldown = config.type is Day or Week or Month or LimitCount ? IsBoughtOut : parameters.boolValue("inCooldown");
    }

    protected override void updateValue()
    {
        if (config.openId != 0)
            openData = OpenDataHandler.Find(config.openId);
        openData?.changeOpenAction += OnWindowTurn;
        if (updateTimeType == UpdateTimeType.None)
            return;

        // A timer without a target would fire at the first update.
        var wasRunning = config.NeedsActivation ? !inCooldown : inCooldown || updateTimeType != UpdateTimeType.Interval;
        timeObject = new()
        {
            name = $"store{id}", type = updateTimeType, interval = config.cooldown, targetTime = wasRunning ? targetTime : 0,
        };
        timeObject.startEvent += startEvent;
    }

    /// <summary>Called when an offer has ended, or a new period begins.</summary>
    private void startEvent()
    {
        Switch(!config.NeedsActivation);
        updateEvent?.Invoke();
    }

    private void Switch(bool on)
    {
        if (on)
            activate();
        else
            inactivate();
    }

    private void SwitchOn()
    {
        (inCooldown, hasActivated) = (false, true);
        cooldownStatusChangeEvent?.Invoke();
    }

    private void OnWindowTurn(OpenData window) => cooldownStatusChangeEvent?.Invoke();
}
