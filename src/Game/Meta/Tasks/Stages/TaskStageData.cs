namespace Game.Meta;

/// <summary>The player's data of a chest on the activity bar.</summary>
public sealed class TaskStageData : SimpleStatusData<TaskStageConfig, TaskStageStatus>
{
    public event Action<TaskStageData>? resetAction;

    /// <summary>Raised when the chest can be claimed.</summary>
    public event Action<TaskStageData>? completeAction;

    public event Action<TaskStageData>? claimAction;

    /// <summary>"Daily" or "Week".</summary>
    public string taskCategory { get; set; } = "";

    /// <summary>The reward with the player's bonus. The chest itself shows and gives the configured reward.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public bool unlock(int count) => count >= config.count && Move(TaskStageStatus.Lock, TaskStageStatus.Unlock, completeAction);

    public bool claim() => Move(TaskStageStatus.Unlock, TaskStageStatus.Claim, claimAction);

    public bool reset() => status != TaskStageStatus.Lock && Move(status, TaskStageStatus.Lock, resetAction);

    public void updateReward(double rate) => reward = config.reward.getByRate(rate);
}
