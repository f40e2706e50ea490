namespace Game.Events;

/// <summary>The player's run of one common event: its current content, and his points.</summary>
public sealed partial class HDData : SimpleDataRoot<HDContentConfig, HDContentData, HDConfig>, ITaskEvent
{
    /// <summary>Tasks no longer count when fewer seconds than this are left of the player's day limit.</summary>
    private const int LastMoment = 6;

    public event Action<IPointEvent>? changeCountAction;

    /// <summary>A new run has begun.</summary>
    public event Action<HDData>? startAction, updateCurrentDataEvent;

    /// <summary>The id of the current content; 0 before the first run.</summary>
    [Saved("cId")] public int currId { get; private set; }

    public HDContentData? currData => getData(currId);

    [Saved("c")] public int hdPoint { get; private set; }

    /// <summary>All points that the player has gained in this run.</summary>
    [Saved("tc")] public int totalHdPoint { get; private set; }

    [Saved("p")] public int period { get; private set; }

    /// <summary>How often the player has bought points in this run.</summary>
    [Saved("ec")] public int exCount { get; private set; }

    /// <summary>The server time of the player's first day in this run; 0 before it.</summary>
    [Saved("fd")] public int firstDay { get; private set; }

    [Saved("ic")] public bool isClick { get; private set; }

    /// <summary>The days of the run, from 0, on which the player opened the event.</summary>
    public Dictionary<int, bool> clickTimes { get; private set; } = [];

    /// <summary>The player's best stage when the run began.</summary>
    [Saved("cs")] public int chapterStage { get; private set; }

    public OpenData? openData { get; private set; }

    public UnlockSystemData? unlockData { get; private set; }

    /// <summary>
    /// Whether tasks count; null if they always do. Set by an event whose tasks wait for something, such as an invitation code.
    /// </summary>
    public Func<bool>? TaskCondition { get; set; }

    /// <summary>Whether finished tasks pay; null if they always do.</summary>
    public Func<bool>? TaskPayCondition { get; set; }

    public string module => "hd";
    public int configId => config.id;
    public string name => config.name;
    public HDAppearanceConfig appearance => config.appearance;
    public List<string> activeModule => config.activeModule;
    public string channel => $"hd{configId}";
    public int order => config.order;
    public int maxDay => config.maxDay;
    public int resourceType => config.resourceType;
    public string redPointKey => RedPointKey.HD + configId;
    public int rewardChapterStage => chapterStage + 1;
    public bool hasMaxDay => maxDay != -1;
    public int remainDay => getRemainDay(firstDay);

    /// <summary>0 while he has not been there: a run that he has missed is noted, too.</summary>
    public int RunPeriod => firstDay == 0 ? 0 : period;

    public string? WhyNoMorePoints =>
        currData is { } content ? HDSection.All.Select(section => section.WhyNoMorePoints(content)).FirstOrDefault(static why => why != null) : null;

    public IEnumerable<IGoal> Goals => currData is { } content ? HDSection.All.SelectMany(section => section.Goals(content)) : [];

    public bool isOpen => openData is not { isOpen: false } && unlockData is not { isUnlock: false };

    public bool display => config.display || config.displayByOpenData && openData != null
        && AccountDataHandler.Instance.dataRoot?.JoinTime < openData.beginTime - IC.OneDay;

    public IReadOnlyList<ChainedTask> Tasks => currData?.taskList ?? (IReadOnlyList<ChainedTask>)[];

    public bool CountsTasks => isOpen && !(hasMaxDay && remainDay < LastMoment) && TaskCondition?.Invoke() != false;

    /// <summary>Moves on to the content for the server's current period, but never back to an earlier one.</summary>
    public void setNextHD(int maxStage)
    {
        if (openData?.model is not { } model || period >= model.Period)
            return;

        period = model.Period;
        var cycle = config.cycle.list;
        currId = cycle.Count == 0 ? 1 : cycle[(period - 1) % cycle.Count];
        if (currData == null)
        {
            Log.Error($"setNextHD:{currId} not found");
            currId = 1;
        }

        currData?.reset(maxStage);
        setChapterStage(maxStage);
        Begin();
    }

    public void setFirstDay()
    {
        if (isOpen && firstDay == 0)
            firstDay = NTPManager.Instance.time;
    }

    public void addCount(int cnt) => SetPoints(hdPoint + cnt, totalHdPoint + cnt);

    public void setCount(int cnt) => SetPoints(cnt, cnt);

    public void removeCount(int cnt) => SetPoints(hdPoint - cnt, totalHdPoint);

    public void addExCount(int count = 1) => exCount += count;

    public void setChapterStage(int cs)
    {
        chapterStage = cs;
        HDContentData.EachSection(section => section.StageChanged(this));
    }

    public void clickHD()
    {
        if (NTPManager.Instance.time - (openData?.beginTime ?? 0) is > -IC.OneDay and var since)
            clickTimes[since / IC.OneDay] = true;
        isClick = true;
    }

    /// <summary>The seconds left of the day limit, if it began on the day of the given time.</summary>
    public int getRemainDay(int time) =>
        (int)(DataTimeConvert.ToTimestamp(DataTimeConvert.toLocalDateTime(time).Date.AddDays(maxDay)) - NTPManager.Instance.doubleTime) + 2;

    /// <returns>Whether there is something to save.</returns>
    public bool updateByNTPTime(int ntpTime)
    {
        if (!isOpen || hasMaxDay && remainDay <= IC.OneDay || currData is not { } content)
            return false;

        var changed = false;
        foreach (var section in HDSection.All)
            changed |= section.Tick(content, ntpTime);
        return changed;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["ct"] = clickTimes.ToDictionary(static day => ObjectConvert.toString(day.Key, ""), static object? (day) => day.Value);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        clickTimes = parameters.intBoolDictValue("ct") ?? [];
    }

    protected override void updateValue()
    {
        base.updateValue();
        openData = OpenDataHandler.Find(config.open);
        unlockData = UnlockSystemDataHandler.Find(config.unlockId);
        dataList.ForEach(content => content.BindTo(this));
        if (chapterStage != 0)
            setChapterStage(chapterStage);
    }

    private void Begin()
    {
        (hdPoint, totalHdPoint, exCount, firstDay) = (0, 0, 0, 0);
        this.updateRewardViewStatus();
        startAction?.Invoke(this);
        updateCurrentDataEvent?.Invoke(this);
    }

    private void SetPoints(int spendable, int total)
    {
        (hdPoint, totalHdPoint) = (spendable, total);
        if (currData is { } content)
            HDContentData.EachSection(section => section.PointsChanged(content));
        changeCountAction?.Invoke(this);
    }
}
