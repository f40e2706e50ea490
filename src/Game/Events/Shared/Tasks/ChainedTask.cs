namespace Game.Events;

/// <summary>
/// The player's progress in a task of several steps. Claiming a step leads to the next; a timer may start the chain over. Events
/// derive classes of their own only for what differs.
/// </summary>
public partial class ChainedTask : StatusData<HDTaskConfig, TaskStatus>, IGoal
{
    private readonly UpdateTimeObject timeObject = new();
    private DescObject descObj = null!;

    public ChainedTask() => timeObject.startEvent += startEvent;

    /// <summary>Raised after every report that was counted.</summary>
    public event Action<ChainedTask>? statAction;

    public event Action<ChainedTask>? resetAction, completeAction, claimAction, checkNextAction, allClaimAction;

    public event Action? resetByTimeEvent;

    /// <summary>Set by the event after loading.</summary>
    public ITaskEvent Owner { get; set; } = null!;

    /// <summary>The current step, from 0.</summary>
    [Saved("i")] public int index { get; private set; }

    public CalObject calObj { get; } = new();

    /// <summary>Server time at which a day was last counted; 0 for never.</summary>
    public double lastLoginTime { get; private set; }

    /// <summary>Whether today's quota of a "moreDay" task is already counted.</summary>
    [Saved("mdc")] public bool moreDayComplete { get; private set; }

    public int timeResetCount { get; protected set; }

    public HDTaskSingleConfig singleConfig => config.list[Math.Min(index, config.list.Count - 1)];

    public virtual double count => calObj.count;

    public int taskType => config.type;

    public string name => LocalizedUtils.StringForKey(singleConfig.name);

    public string desc => descObj.getResult();

    public virtual string redPointKey => $"{Owner.redPointKey}Task{id}";

    /// <summary>The key of the badge above the task's own.</summary>
    public virtual string TabKey => Owner.redPointKey + "TaskTab";

    /// <summary>The reward of the current step.</summary>
    public virtual SimpleRewardConfig Reward => new(SimpleRewardType.Resource, Owner.resourceType, singleConfig.active);

    public bool IsReady => status == TaskStatus.Complete;

    SimpleRewardListConfig IGoal.Reward => Goods;

    /// <summary>
    /// Sorts the tasks in a list: those that can be claimed come first, then the running ones, then the finished ones.
    /// </summary>
    public int SortingBand => status switch { TaskStatus.Unlock => 100000, TaskStatus.AllClaim => 200000, _ => 0 };

    /// <summary>What the current step pays by mail.</summary>
    protected virtual SimpleRewardListConfig Goods => [Reward];

    /// <summary>False for a family that knows no reset timer and saves neither "tt" nor "trc".</summary>
    protected virtual bool HasResetTimer => true;

    private bool IsTimed => HasResetTimer && config.resetType != UpdateTimeType.None;

    private bool HasNextStep => index < config.list.Count - 1;

    public virtual CalResult statCount(TaskParameters ps)
    {
        var isCounting = status == TaskStatus.Unlock || status == TaskStatus.Complete && config.cal == Cal.Add;
        if (ps.type != config.type || !isCounting || !IsWithinHours(ps.dayTime) || !IsOfItsChests(ps) || !HasQuotaToday())
            return CalResult.None;
        if (!ps.force && !checkStatCount(ps))
            return CalResult.None;

        var result = calObj.statCount(ps.cnt, ps.cnt2);
        statAction?.Invoke(this);
        if (result == CalResult.Fail)
            return result;

        if (config.cal == Cal.MoreDay)
            (moreDayComplete, lastLoginTime) = (true, NTPManager.Instance.doubleTime);
        return result == CalResult.CompleteOnce || complete() ? result : CalResult.None;
    }

    public bool complete() => Move(TaskStatus.Unlock, TaskStatus.Complete, completeAction);

    public bool claim() => Move(TaskStatus.Complete, TaskStatus.Claim, claimAction);

    /// <summary>Goes on as after a claim by the player. Its points count for the totals, but are not there to be spent.</summary>
    bool IGoal.claim()
    {
        var points = singleConfig.active;
        if (!TakePoints())
            return false;

        Owner.removeCount(points);
        return true;
    }

    /// <summary>
    /// Called by the button of the task's row. A task that pays no points overrides this and <see cref="Reward"/>.
    /// </summary>
    public virtual void ClaimThrough(EducationData hub) => hub.claimHDTask(this, Owner);

    /// <summary>
    /// Goes on to the next step after a claim. What was counted beyond the claimed step may complete it at once.
    /// </summary>
    public void checkNext()
    {
        if (!HasNextStep)
        {
            status = TaskStatus.AllClaim;
            allClaimAction?.Invoke(this);
            return;
        }

        reset(index + 1, cleanup: false);
        statCount(new TaskParameters(0) { force = true, type = config.type });
        checkNextAction?.Invoke(this);
    }

    public virtual void reset(int index = 0, bool cleanup = true, bool cleanLastLoginTime = false)
    {
        this.index = index;
        SetCounter(!cleanup && config.cal is Cal.Add or Cal.MoreDay ? calObj.count : 0, 0);
        if (cleanLastLoginTime)
            lastLoginTime = 0;
        status = TaskStatus.Unlock;
        resetAction?.Invoke(this);
    }

    /// <returns>Whether the timer has started the task over.</returns>
    public virtual bool updateByNTPTime(int ntpTime) => IsTimed && timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        (cacheData["s"], cacheData["c"]) = ((int)status, calObj.count);
        cacheData.setDouble("c2", calObj.count2);
        cacheData.setInt("llt", (int)lastLoginTime);
        if (HasResetTimer)
            cacheData["trc"] = timeResetCount;
        if (IsTimed)
            cacheData["tt"] = timeObject.targetTime;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        (status, lastLoginTime) = (TaskStatus.Unlock, 0);
        SetCounter(0, 0);
        if (!IsTimed)
            return;

        timeObject.type = config.resetType;
        timeObject.start();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (TaskStatus)parameters.intValue("s");
        SetCounter(parameters.doubleValue("c"), parameters.doubleValue("c2"));
        lastLoginTime = parameters.doubleValue("llt");
        timeResetCount = parameters.intValue("trc");
        if (status == TaskStatus.AllClaim && HasNextStep) // the configuration has gained a step
            reset(index + 1, cleanup: false);
        if (IsTimed)
            (timeObject.type, timeObject.targetTime) = (config.resetType, parameters.intValue("tt"));
    }

    protected override void updateValue()
    {
        base.updateValue();
        descObj = new DescObject(config.desc, refreshResult: true);
        descObj.add("[count]", () => Marked(singleConfig.count));
        descObj.add("[active]", () => Marked(singleConfig.active));
        descObj.add("[index]", () =>
            taskType == TaskType.DTCQBX ? ObjectConvert.toMPLString(singleConfig.index) : Marked(singleConfig.index));
        descObj.add("[curIndex]", () => Marked((int)Math.Min(calObj.count2, singleConfig.index)));
        descObj.add("[stage]", () => Marked(config.stage));
        descObj.add("[quality]", () => Marked(config.quality));

        static string Marked(double number) => StringConvert.colorString(ObjectConvert.toMPLString(number));
    }

    /// <summary>Called when the timer fires. What the player has reached by then and not claimed is paid.</summary>
    protected virtual void startEvent()
    {
        // At the beginning of a run, an older target is due. What he has reached since is today's.
        var isOfThisRun = timeObject.lastTargetTime > Owner?.openData?.beginTime + IC.OneHour;
        while (isOfThisRun && TakePoints()) { }
        timeResetCount++;
        reset(0, cleanup: true, cleanLastLoginTime: true);
        resetByTimeEvent?.Invoke();
    }

    private bool TakePoints()
    {
        var points = singleConfig.active;
        if (!claim())
            return false;

        Owner.addCount(points);
        checkNext();
        return true;
    }

    private void SetCounter(double count, double count2) =>
        calObj.reload(count, singleConfig.count, count2, singleConfig.index, config.cal);

    private bool IsWithinHours(int dayTime) =>
        (config.startDayTime == -1 || dayTime != -1 && dayTime >= config.startDayTime)
        && (config.stopDayTime == -1 || dayTime != -1 && dayTime <= config.stopDayTime);

    protected bool IsOfItsChests(TaskParameters ps) =>
        ps.force || taskType != TaskType.CQBX || singleConfig.chestId.Count == 0 || singleConfig.chestId.Contains(ps.chestId);

    private bool HasQuotaToday()
    {
        if (config.cal != Cal.MoreDay || !moreDayComplete)
            return true;
        if (!checkTime())
            return false;

        (calObj.count2, moreDayComplete) = (0, false);
        return true;
    }

    private bool checkStatCount(TaskParameters ps) => taskType == TaskType.MRDL
        ? checkTime()
        : (config.stage == -1 || ps.stage > config.stage)
            && (config.weaponType == -1 || ps.weaponType == config.weaponType)
            && (config.trial == -1 || ps.trial == config.trial)
            && (config.quality == -1 || ps.quality >= config.quality)
            && (config.book == -1 || ps.book == config.book);

    /// <summary>Returns true once a day, and records the time.</summary>
    private bool checkTime()
    {
        var now = NTPManager.Instance.doubleTime;
        if (!NTPManager.CheckFirstLoginByLastTime((int)lastLoginTime, (int)now))
            return false;

        lastLoginTime = now;
        return true;
    }
}
