namespace Game.Events;

/// <summary>The reward for claiming a number of tasks.</summary>
public sealed partial class TicketTaskStage : UnitSimpleData<EventTaskStageConfig>, IGoal
{
    /// <summary>The stage was reached, claimed or reset.</summary>
    public event Action? changed;

    [Saved("s")] public TaskStageStatus status { get; private set; }

    /// <summary>The number of claimed tasks when that was last checked. It no longer changes once the stage is reached.</summary>
    public int count { get; private set; }

    public bool IsReady => status == TaskStageStatus.Unlock;

    public SimpleRewardListConfig Reward => config.reward;

    /// <returns>Whether the stage was reached with this.</returns>
    public bool complete(int claimedTasks)
    {
        if (status != TaskStageStatus.Lock)
            return false;

        count = claimedTasks;
        return claimedTasks >= config.count && Become(TaskStageStatus.Unlock);
    }

    public bool claim() => IsReady && Become(TaskStageStatus.Claim);

    public void reset()
    {
        count = 0;
        Become(TaskStageStatus.Lock);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDouble("c", count);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        count = (int)parameters.doubleValue("c");
    }

    private bool Become(TaskStageStatus next)
    {
        status = next;
        changed?.Invoke();
        return true;
    }
}
