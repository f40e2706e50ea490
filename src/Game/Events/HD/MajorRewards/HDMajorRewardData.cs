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
public sealed partial class HDMajorRewardData : UnitSimpleData<HDMajorRewardConfig>
{
    public event Action<HDMajorRewardData>? unlockAction, claimFreeAction;

    [Saved("s")] public HDMajorRewardStatus status { get; private set; }

    /// <summary>Whether the ladder has shown the rung's unlocking.</summary>
    [Saved("u")] public bool uiUnlocked { get; private set; }

    public HDContentData parent { get; internal set; } = null!;

    public string redPointKey => $"{parent.redPointKey}MajorReward{id}";

    public void reset() => (status, uiUnlocked) = (HDMajorRewardStatus.None, false);

    public void unlock(int point)
    {
        if (status != HDMajorRewardStatus.None || point < config.hdPoint)
            return;

        status = HDMajorRewardStatus.Unlock;
        unlockAction?.Invoke(this);
    }

    /// <returns>Whether this was the first time.</returns>
    public bool unlockUI() => !uiUnlocked && (uiUnlocked = true);

    public void claimFree()
    {
        status = HDMajorRewardStatus.Claim;
        claimFreeAction?.Invoke(this);
    }
}
