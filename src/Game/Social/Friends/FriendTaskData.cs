namespace Game.Social;

/// <summary>The player's progress in a task of the friends window. Each can be done once.</summary>
public sealed class FriendTaskData : StatusData<FriendTaskConfig, TaskStatus>
{
    private DescObject descObj = null!;

    public event Action<FriendTaskData>? statAction, completeAction, claimAction;

    public CalObject calObj { get; } = new();

    /// <summary>Server time at which a day was last counted; 0 for never.</summary>
    public double lastLoginTime { get; private set; }

    /// <summary>Whether today's share of a "moreDay" task is counted.</summary>
    public bool moreDayComplete { get; private set; }

    public int taskType => config.type;
    public int taskCal => config.cal;
    public double count => calObj.count;
    public string name => LocalizedUtils.StringForKey(config.name);
    public string desc => descObj.getResult();
    public string redPointKey => $"FriendTask{id}";

    public CalResult statCount(TaskParameters ps)
    {
        if (ps.type != taskType || status != TaskStatus.Unlock && (status != TaskStatus.Complete || taskCal != Cal.Add))
            return CalResult.None;

        if (moreDayComplete && checkTime())
            (calObj.count2, moreDayComplete) = (0, false);
        if (moreDayComplete || !checkStatCount(ps))
            return CalResult.None;

        var result = calObj.statCount(ps.cnt, ps.cnt2);
        statAction?.Invoke(this);
        if (result != CalResult.Fail && taskCal == Cal.MoreDay)
            (moreDayComplete, lastLoginTime) = (true, NTPManager.Instance.doubleTime);
        return result != CalResult.Complete || complete() ? result : CalResult.None;
    }

    public bool complete() => Move(TaskStatus.Unlock, TaskStatus.Complete, completeAction);

    public bool claim() => Move(TaskStatus.Complete, TaskStatus.Claim, claimAction);

    public override Dictionary<string, object?> toCacheData()
    {
        (cacheData["s"], cacheData["c"]) = ((int)status, calObj.count);
        cacheData.setDouble("c2", calObj.count2);
        cacheData.setInt("llt", (int)lastLoginTime);
        cacheData.setBool("mdc", moreDayComplete);
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        descObj = new DescObject(config.desc, refreshResult: true);
        foreach (var (place, number) in (ReadOnlySpan<(string, Func<double>)>)
            [
                ("[count]", () => config.count),
                ("[index]", () => config.index),
                ("[curIndex]", () => (int)Math.Min(calObj.count2, config.index)),
            ])
            descObj.add(place, () => StringConvert.colorString(ObjectConvert.toMPLString(number())));
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        (status, lastLoginTime) = ((TaskStatus)saved.intValue("s"), saved.doubleValue("llt"));
        moreDayComplete = saved.boolValue("mdc") && taskCal == Cal.MoreDay;
        calObj.reload(saved.doubleValue("c"), config.count, saved.doubleValue("c2"), config.index, taskCal);
    }

    private bool checkStatCount(TaskParameters ps) => ps.type != TaskType.MRDL || checkTime();

    /// <summary>Returns true once a day.</summary>
    private bool checkTime()
    {
        var isNewDay = NTPManager.CheckFirstLoginByLastTime((int)lastLoginTime, NTPManager.Instance.time);
        if (isNewDay)
            lastLoginTime = NTPManager.Instance.doubleTime;
        return isNewDay;
    }
}
