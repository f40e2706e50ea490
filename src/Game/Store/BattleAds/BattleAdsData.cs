namespace Game.Store;

/// <summary>A battle bonus of the player: its remaining time, and the level that its uses have earned.</summary>
public sealed partial class BattleAdsData : UnitSimpleData<BattleAdsConfig>
{
    /// <summary>Instead of seconds: the configured duration.</summary>
    public const int UsualTime = -1;

    public event Action<BattleAdsData>? activeEvent, inactiveEvent, addTimeEvent, timeChangeEvent;

    public event Action<BattleAdsData>? upgradeEvent, updateActiveCountEvent, updateFreeCountEvent;

    /// <summary>Also gets whether a level was gained.</summary>
    public event Action<BattleAdsData, bool>? expChangeEvent;

    [Saved] public bool isActive { get; private set; }

    /// <summary>Real seconds, which only count down during battles.</summary>
    [Saved] public float remainTime { get; private set; }

    [Saved] public int curExp { get; private set; }

    /// <summary>Number of free uses that were spent.</summary>
    [Saved] public int freeCount { get; private set; }

    /// <summary>For a special bonus: the number of running normal ones.</summary>
    public int activeCount { get; private set; }

    public BattleAdsUpgradeData upgradeData { get; private set; } = null!;

    public UpdateTimeObject timeObject { get; private set; } = null!;

    public string name => config.localizedName;

    public string desc => Describe(config.desc);

    public string lockDesc => Describe(config.lockDesc);

    public int level => upgradeData.level;

    public double rate => upgradeData.Effect.getEffect(UnitValueType.Rate);

    public int needExp => (int)upgradeData.cost;

    public float progress => upgradeData.isMaxLevel ? 1 : (float)curExp / needExp;

    public bool hasFreeCount => freeCount < config.freeCount;

    public bool IsNormal => config.activeType == BattleAdsActiveType.Normal;

    public bool IsSpecial => config.activeType == BattleAdsActiveType.Special;

    /// <summary>Only the permanent prop gives a day or more.</summary>
    public bool IsForever => remainTime >= IC.OneDay;

    /// <summary>The cap of the remaining time, as text.</summary>
    public string MostTime => DateTimeFormatter.Default1Unit.GetFormatString((int)config.maxDuration);

    /// <summary>Whether a use would add less than a minute.</summary>
    public bool IsFull => remainTime > config.maxDuration - IC.OneMinute;

    public string TimeText => DateTimeFormatter.ClockMinute.GetFormatString((int)remainTime);

    /// <summary>The time that a use adds, as text.</summary>
    public string TimeOf(bool free) => DateTimeFormatter.Default1Unit.GetFormatString(Seconds(UsualTime, free));

    public override void initialize()
    {
        base.initialize();
        upgradeData = new BattleAdsUpgradeData();
        timeObject = new UpdateTimeObject { name = "freeSpeedup", type = UpdateTimeType.Day };
        timeObject.startEvent += BeginDay;
    }

    /// <returns>False if it was already running.</returns>
    public bool activate(int duration, bool free)
    {
        if (isActive)
            return false;

        (isActive, remainTime) = (true, Seconds(duration, free));
        Announce(activeEvent, free);
        return true;
    }

    /// <param name="force">Ignores the limit of the remaining time.</param>
    /// <returns>False if it is not running.</returns>
    public bool addTime(int duration, bool force, bool free)
    {
        if (!isActive)
            return false;

        remainTime += Seconds(duration, free);
        if (!force)
            remainTime = Math.Min(remainTime, config.maxDuration);
        Announce(addTimeEvent, free);
        return true;
    }

    public bool inactivate()
    {
        if (!isActive)
            return false;

        (isActive, remainTime) = (false, 0);
        inactiveEvent?.Invoke(this);
        return true;
    }

    /// <returns>Whether a level was gained.</returns>
    public bool addExp(int count)
    {
        if (upgradeData.isMaxLevel)
            return false;

        var before = level;
        curExp += count;
        while (curExp >= needExp && !upgradeData.isMaxLevel)
        {
            curExp -= needExp;
            upgradeData.upgradeLevel(1);
        }

        if (level > before)
            upgradeEvent?.Invoke(this);
        expChangeEvent?.Invoke(this, level > before);
        return level > before;
    }

    public void addFreeCount()
    {
        freeCount++;
        updateFreeCountEvent?.Invoke(this);
    }

    public void updateRemainTime(float remainTime)
    {
        this.remainTime = remainTime;
        timeChangeEvent?.Invoke(this);
    }

    public void updateActiveCount(int activeCount)
    {
        this.activeCount = activeCount;
        updateActiveCountEvent?.Invoke(this);
    }

    /// <returns>Whether a new day has begun.</returns>
    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["upgrade"] = upgradeData.toCacheData();
        cacheData.setInt("targetTime", timeObject.targetTime);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        upgradeData.reloadData(saved.dictionaryValue("upgrade"), config.upgrade);
        timeObject.targetTime = saved.intValue("targetTime");
    }

    private int Seconds(int duration, bool free) =>
        duration != UsualTime ? duration : (int)(free ? config.freeDuration : config.duration);

    private void Announce(Action<BattleAdsData>? change, bool free)
    {
        change?.Invoke(this);
        timeChangeEvent?.Invoke(this);
        if (free)
            addFreeCount();
    }

    private void BeginDay()
    {
        if (!config.resetFree)
            return;

        freeCount = 0;
        updateFreeCountEvent?.Invoke(this);
    }

    private string Describe(string? sentence)
    {
        var text = new DescObject(sentence);
        text.add("[duration]", () => StringConvert.colorString(
            IsForever ? LocalizedUtils.StringForKey("一辈子") : DateTimeFormatter.Default1Unit.GetFormatString((int)config.duration)));
        text.add("[rate]", () => StringConvert.colorString($"{rate * 100:0}%"));
        text.add("[activeCount]", () => $"{activeCount}");
        text.add("[needActiveCount]", () => $"{config.needActiveCount}");
        return text.getResult();
    }
}
