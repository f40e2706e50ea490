namespace Game.Events;

/// <summary>A rung of an event's ladder.</summary>
public sealed partial class HDMajorRewardConfig : NSConfigObject
{
    [Read] public SimpleRewardListConfig free { get; private set; } = [];

    /// <summary>The total of points that unlocks the rung.</summary>
    [Read] public int hdPoint { get; private set; }
}

public enum HDMajorRewardStatus
{
    None = 0, Unlock = 1, Claim = 2,
}

/// <summary>Whether the player has reached a rung in this run, and claimed its reward.</summary>
public sealed partial class HDMajorRewardData : SimpleStatusData<HDMajorRewardConfig, HDMajorRewardStatus>, IGoal
{
    public event Action<HDMajorRewardData>? unlockAction, claimFreeAction;

    /// <summary>Whether the ladder has shown the rung's unlocking.</summary>
    [Saved("u")] public bool uiUnlocked { get; private set; }

    public HDContentData parent { get; internal set; } = null!;

    public string redPointKey => $"{parent.redPointKey}MajorReward{id}";

    public bool IsReady => status == HDMajorRewardStatus.Unlock;

    public SimpleRewardListConfig Reward => config.free;

    protected override string StatusKey => "s";

    public void reset() => (status, uiUnlocked) = (HDMajorRewardStatus.None, false);

    public void unlock(int point)
    {
        if (point >= config.hdPoint)
            Move(HDMajorRewardStatus.None, HDMajorRewardStatus.Unlock, unlockAction);
    }

    /// <returns>Whether this was the first time.</returns>
    public bool unlockUI() => !uiUnlocked && (uiUnlocked = true);

    public bool claim() => Move(HDMajorRewardStatus.Unlock, HDMajorRewardStatus.Claim, claimFreeAction);
}
