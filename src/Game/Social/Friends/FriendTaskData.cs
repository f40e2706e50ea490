namespace Game.Social;

/// <summary>A task that takes friends to finish.</summary>
// TODO: friends - read, count and save them; this is only what the tour's dice window and badges ask
public sealed class FriendTaskData(int id, string desc, FriendTaskConfig config)
{
    public event Action<FriendTaskData>? completeAction;
    public event Action<FriendTaskData>? claimAction;

    public FriendTaskConfig config { get; } = config;
    public string desc { get; } = desc;
    public double count { get; set; }
    public int status { get; private set; }

    public string redPointKey => $"FriendTask{id}";

    public void SetStatus(int status)
    {
        this.status = status;
        (status == TaskStatus.Complete ? completeAction : claimAction)?.Invoke(this);
    }
}

public sealed record FriendTaskConfig(double count, SimpleRewardListConfig reward);
