namespace Game.Meta;

/// <summary>The task of an inner art: a counter for the reports of its skill. Some counters start again every day.</summary>
public partial class MindData
{
    /// <summary>Raised when a report was counted.</summary>
    public event Action<MindData>? statAction;

    /// <summary>Raised when a step of the task is complete, but not the whole task.</summary>
    public event Action<MindData>? completeOnceAction;

    public event Action<MindData>? completeAction;

    /// <summary>Raised when a new day has changed the counter.</summary>
    public event Action<MindData>? checkNextAction;

    /// <summary>Null for an art without a task.</summary>
    public CalObject? calObj { get; private set; }

    /// <summary>Server time of the last report or change of day, in seconds; 0 before the first.</summary>
    public double lastLoginTime { get; private set; }

    public bool complete { get; private set; }

    /// <summary>Whether a step is complete; daily counters then count nothing more until the next day.</summary>
    public bool completeOnce { get; private set; }

    /// <summary>Whether its task has paid since it began, so that a restart brings something.</summary>
    public bool HasPaid => calObj is { count: > 0 };

    private static double Now => NTPManager.Instance.doubleTime;

    private bool IsNewDay => NTPManager.CheckFirstLoginByLastTime((int)lastLoginTime, (int)Now);

    private bool MustRollDay => lastLoginTime > 0 && !complete && IsNewDay;

    /// <returns>Whether the report was counted.</returns>
    public bool statCount(TaskParameters ps)
    {
        if (calObj == null)
        {
            Log.Error("minddata.calobj == null");
            return false;
        }

        if (!OpenForReport(calObj))
            return false;

        var answer = calObj.statCount(ps.cnt, ps.cnt2);
        statAction?.Invoke(this);
        if (calObj.cal is Cal.MoreDay or Cal.OneDay or Cal.MoreDayAdd)
            lastLoginTime = Now;
        if (answer == CalResult.Fail)
            return true;

        (complete, completeOnce) = (answer == CalResult.Complete, true);
        (complete ? completeAction : completeOnceAction)?.Invoke(this);
        return true;
    }

    /// <returns>Whether a new day has changed the counter.</returns>
    public bool checkNext()
    {
        if (status == MindStatus.Lock || calObj is not { cal: Cal.MoreDay or Cal.MoreDayAdd } || !MustRollDay)
            return false;

        RollDay(calObj);
        checkNextAction?.Invoke(this);
        return true;
    }

    /// <summary>Applies the counter's rules for a new day.</summary>
    /// <returns>Whether the counter accepts a report now.</returns>
    private bool OpenForReport(CalObject counter)
    {
        switch (counter.cal)
        {
            case Cal.MoreDay when !complete && completeOnce && IsNewDay:
            case Cal.MoreDayAdd when MustRollDay:
                RollDay(counter);
                break;
            case Cal.OneDay when complete && IsNewDay:
                (counter.count, complete, lastLoginTime) = (0, false, Now);
                break;
            case Cal.MoreThenRefresh when !complete:
                completeOnce = false;
                break;
        }

        return !complete && !(completeOnce && counter.cal is Cal.MoreDay or Cal.MoreDayAdd);
    }

    private void RollDay(CalObject counter)
    {
        if (counter.cal == Cal.MoreDayAdd && ++counter.count >= counter.target)
            complete = true;
        else
            (counter.count2, completeOnce, lastLoginTime) = (0, false, Now);
    }

    /// <summary>After a new level, applies the level's target and reopens the task.</summary>
    private void FollowLevelTarget()
    {
        if (calObj != null && config.aTarget == 0)
            (calObj.target, complete) = (target, false);
    }

    private void LoadCounter(Dictionary<string, object?>? saved)
    {
        if (config.cal == MindConfig.NoCounter)
            return;

        lastLoginTime = saved.doubleValue("llt");
        complete = saved.boolValue("com");
        completeOnce = saved.boolValue("comOnce");
        calObj ??= new CalObject();
        var goal = config.aTarget != 0 ? config.aTarget : target;
        calObj.reload(saved.doubleValue("c"), goal, saved.doubleValue("c2"), config.aTarget2, config.cal);
    }

    private void SaveCounter()
    {
        if (calObj == null)
            return;

        cacheData.setDouble("c", calObj.count);
        cacheData.setDouble("c2", calObj.count2);
        cacheData.setInt("llt", (int)lastLoginTime);
        cacheData.setBool("com", complete);
        cacheData.setBool("comOnce", completeOnce);
    }
}
