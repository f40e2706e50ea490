namespace Game.Events;

/// <summary>What finishing a dice map gives: the first time, or as a loop reward on later laps.</summary>
public sealed partial class HDFinishRewardConfig : NSConfigObject, IWeightObject
{
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    [Read] public bool disable { get; private set; }

    [Read] public double rate { get; private set; }

    /// <summary>The highest amount of a loop reward that is drawn by weight.</summary>
    [Read] public int maxCount { get; private set; }

    public int weight => (int)(rate * 10000);
}

public enum HDFinishRewardStatus
{
    None = 0, Claim = 1,
}

/// <summary>Whether the player has finished a map before, and the reward at its end this time.</summary>
public sealed partial class HDFinishRewardData : UnitSimpleData<HDFinishRewardConfig>
{
    public event Action? statusChangeEvent;

    public HDContentData parent { get; internal set; } = null!;

    [Saved("s")] public HDFinishRewardStatus status { get; set => Watched.Set(ref field, value, statusChangeEvent); }

    /// <summary>The id of the loop reward; 0 for none.</summary>
    [Saved("l")] public int loopReward { get; private set; }

    public SimpleRewardListConfig reward => config.reward;

    public void reset() => (status, loopReward) = (HDFinishRewardStatus.None, 0);

    public void setLoopReward(int rewardId) => loopReward = rewardId;

    /// <returns>Whether this was the first time.</returns>
    public bool claim()
    {
        if (status == HDFinishRewardStatus.Claim)
            return false;

        status = HDFinishRewardStatus.Claim;
        return true;
    }
}
