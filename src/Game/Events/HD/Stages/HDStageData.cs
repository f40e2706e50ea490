namespace Game.Events;

/// <summary>A reward for a total of points.</summary>
public sealed class HDStageConfig : CountRewardConfig;

public enum HDStageStatus
{
    Lock = 0, Unlock = 1, Claim = 3,
}

/// <summary>Whether the player has reached a total of points, and claimed its reward.</summary>
public sealed class HDStageData : SimpleStatusData<HDStageConfig, HDStageStatus>, IGoal
{
    public event Action? unlockAction;

    public event Action<HDStageData>? claimAction;

    public bool IsReady => status == HDStageStatus.Unlock;

    public SimpleRewardListConfig Reward => config.reward;

    protected override string StatusKey => "st";

    public bool unlock(int cnt)
    {
        if (cnt < config.count || !Move(HDStageStatus.Lock, HDStageStatus.Unlock))
            return false;

        unlockAction?.Invoke();
        return true;
    }

    public bool claim() => Move(HDStageStatus.Unlock, HDStageStatus.Claim, claimAction);

    public void reset() => status = HDStageStatus.Lock;
}
