namespace Game.Events;

/// <summary>The player's progress in a task of one step. It counts what <c>EducationData.statAction</c> reports.</summary>
public class TicketTask : StatusData<EventTaskConfig, TaskStatus>
{
    private DescObject descObj = null!;

    public event Action<TicketTask>? statAction, resetAction, completeAction, claimAction;

    public CalObject calObj { get; } = new();

    public double count => calObj.count;

    public virtual double target => config.count;

    public int taskType => config.type;

    public string desc => descObj.getResult();

    public bool IsReady => status == TaskStatus.Complete;

    /// <summary>Whether the task waits for other tasks.</summary>
    public virtual bool isLocked => false;

    /// <summary>The end of the key of the task's badge. No other task of the event has the same.</summary>
    public virtual string badgeId => ObjectConvert.toString(id, "");

    /// <summary>
    /// Whether reports are counted. A daily task stops when it is complete; any other goes on counting for its text.
    /// </summary>
    protected virtual bool IsCounting => status == TaskStatus.Unlock || !config.isDaily;

    /// <returns>Whether there is something to save, and whether this report has completed it.</returns>
    public (bool Changed, bool Completed) statCount(TaskParameters ps)
    {
        if (ps.type != config.type || !IsCounting || !Counts(ps))
            return default;

        var before = (calObj.count, calObj.count2);
        var isReached = calObj.statCount(AmountOf(ps), ps.cnt2) == CalResult.Complete;
        var changed = before != (calObj.count, calObj.count2);
        if (changed)
            statAction?.Invoke(this);
        return (changed, isReached && Move(TaskStatus.Unlock, TaskStatus.Complete, completeAction));
    }

    /// <summary>Sets the count to what was counted elsewhere.</summary>
    /// <returns>Whether that changed anything.</returns>
    public bool CatchUp(double count)
    {
        if (status != TaskStatus.Unlock || count == calObj.count)
            return false;

        calObj.count = count;
        statAction?.Invoke(this);
        if (count >= target)
            Move(TaskStatus.Unlock, TaskStatus.Complete, completeAction);
        return true;
    }

    public bool claim() => Move(TaskStatus.Complete, TaskStatus.Claim, claimAction);

    public virtual void reset()
    {
        Begin(TaskStatus.Unlock, 0, 0);
        resetAction?.Invoke(this);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("s", (int)status);
        cacheData.setDouble("c", calObj.count);
        cacheData.setDouble("c2", calObj.count2);
        return base.toCacheData();
    }

    protected virtual bool Counts(TaskParameters ps) =>
        (taskType != TaskType.CQBX || config.chestId.Count == 0 || config.chestId.Contains(ps.chestId))
        && (config.quality == EventTaskConfig.AnyQuality || config.quality == ps.quality);

    protected virtual double AmountOf(TaskParameters ps) => ps.cnt;

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        Begin(TaskStatus.Unlock, 0, 0);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        Begin((TaskStatus)parameters.intValue("s"), parameters.doubleValue("c"), parameters.doubleValue("c2"));
    }

    protected override void updateValue()
    {
        base.updateValue();
        descObj = new DescObject(config.desc, refreshResult: true);
        descObj.add("[count]", () => StringConvert.colorString(ObjectConvert.toMPLString(target)));
        descObj.add("[currCount]", () => StringConvert.colorString(ObjectConvert.toMPLString(count)));
    }

    private void Begin(TaskStatus status, double count, double count2)
    {
        this.status = status;
        calObj.reload(count, target, count2, 0, config.cal);
    }
}
