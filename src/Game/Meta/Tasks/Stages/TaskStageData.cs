namespace Game.Meta;

/// <summary>The player's data of a chest on the activity bar.</summary>
public sealed class TaskStageData : UnitSimpleData<TaskStageConfig>
{
    public event Action<TaskStageData>? resetAction;

    /// <summary>Raised when the chest can be claimed.</summary>
    public event Action<TaskStageData>? completeAction;

    public event Action<TaskStageData>? claimAction;

    /// <summary>"Daily" or "Week".</summary>
    public string taskCategory { get; set; } = "";

    /// <summary>One of <see cref="TaskStageStatus"/>.</summary>
    public int status { get; private set; }

    /// <summary>The reward with the player's bonus. The chest itself shows and gives the configured reward.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public bool unlock(int count) =>
        status == TaskStageStatus.Lock && count >= config.count && Become(TaskStageStatus.Unlock, completeAction);

    public bool claim() => status == TaskStageStatus.Unlock && Become(TaskStageStatus.Claim, claimAction);

    public bool reset() => status != TaskStageStatus.Lock && Become(TaskStageStatus.Lock, resetAction);

    public void updateReward(double rate) => reward = config.reward.getByRate(rate);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = parameters.intValue("status");
    }

    private bool Become(int next, Action<TaskStageData>? announce)
    {
        status = next;
        announce?.Invoke(this);
        return true;
    }
}
