namespace Game.Events;

/// <summary>A player's run of the daily lots: today's draws, the days on which he took part, and his total.</summary>
public sealed partial class KFQDData : UnitSimpleData<KFQDConfig>, IRenewedEvent, IUpdateTimeObject
{
    public KFQDData() => timeObject.startEvent += BeginDay;

    public event Action<KFQDData>? resetAction, addCountAction;

    public Dictionary<int, KFQDStageData> stages { get; } = [];

    public List<KFQDStageData> stageList { get; private set; } = [];

    public Dictionary<int, KFQDRewardData> rewards { get; } = [];

    public List<KFQDRewardData> rewardList { get; private set; } = [];

    /// <summary>The number of days on which the player has drawn.</summary>
    [Saved("cd")] public int currDay { get; private set; }

    /// <summary>Whether the player has drawn today.</summary>
    [Saved("cds")] public bool currDayStat { get; private set; }

    [Saved("cfc")] public int currFreeCount { get; private set; }

    [Saved("cac")] public int currAdsCount { get; private set; }

    [Saved("tc")] public int totalCount { get; private set; }

    /// <summary>
    /// Whether the event lasts for all days that the player has left. If not, tea breaks may add to the total without a lot.
    /// </summary>
    public bool remainDayIsEnough => openData == null || openData.remainTime / IC.OneDay + 1 >= remainDay;

    /// <summary>Whether screens count the days that he has left. On the last one, and if the event ends before them, they show its time.</summary>
    public bool CountsDays => remainDay > 0 && remainDayIsEnough;

    [Saved("tt")] public UpdateTimeObject timeObject { get; } = new() { name = nameof(KFQDData) };

    public EventRun Run { get; } = new();

    public OpenData? openData { get; private set; }

    public UnlockSystemData? unlockData => null;

    public string module => EduModule.KFQD;

    public string channel => module + id;

    public string redPointKey => channel;

    public int configId => id;

    public string name => config.name;

    public HDAppearanceConfig appearance => config.appearance;

    public List<string> activeModule { get; } = [HDModule.KFQD];

    public int order => config.order;

    public bool display => config.display;

    public int maxDay => config.maxDay;

    public IEnumerable<IGoal> Goals => stageList;

    public bool isOpen => canJoin && openData?.isOpen != false;

    public bool canJoin => remainDay > 0 || remainDay == 0 && currDayStat;

    public int remainDay => maxDay - currDay;

    public int remainFreeCount => config.freeCountByDay - currFreeCount;

    public int remainAdsCount => config.adsCountByDay - currAdsCount;

    public bool HasDraws => remainFreeCount > 0 || remainAdsCount > 0;

    public bool canClaim => HasDraws || !remainDayIsEnough && totalCount < stageList.LastOrDefault()?.config.count;

    public void addCount(int cnt = 1, bool byFree = false)
    {
        if (!currDayStat)
            (currDayStat, currDay) = (true, currDay + 1);
        if (byFree)
            currFreeCount += cnt;
        else
            currAdsCount += cnt;
        totalCount += cnt;
        stageList.ForEach(stage => stage.unlock(totalCount));
        addCountAction?.Invoke(this);
    }

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        Run.Save(cacheData);
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        stageList = stages.ById();
        rewardList = rewards.ById();
        openData = OpenDataHandler.Find(config.open);
        Global.Instance.addUpdateTime(this, KFQDDataHandler.Instance);
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        stages.Clear();
        rewards.Clear();
        loadUserDataByDict(saved, "stage", stages, config.stages);
        loadUserDataByDict(saved, "reward", rewards, config.rewards);
        Run.Load(saved);
        if (saved == null)
            timeObject.start(invoke: false);
    }

    private void BeginDay()
    {
        currDayStat = false;
        if (remainDay < 1)
            return;

        currFreeCount = currAdsCount = 0;
        rewardList.ForEach(static lot => lot.resetByDay());
        resetAction?.Invoke(this);
    }
}
