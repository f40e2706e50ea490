namespace Game.Events;

/// <summary>The reward of one group on one track. Its id is the track.</summary>
public sealed class TrialBonusRewardData : SimpleStatusData<TrialBonusRewardConfig, int>
{
    /// <summary>"Can unlock" means that enough tickets are spent, but the track is not bought.</summary>
    public const int StatusNotOpen = 0, StatusCanUnlock = 1, StatusCanClaim = 2, StatusClaimed = 3;

    public override int id => (int)rewardType;

    public TrialBonusRewardType rewardType => config.RewardType;

    /// <returns>Whether it changed.</returns>
    public bool setStatus(int status)
    {
        var changes = this.status != status;
        this.status = status;
        return changes;
    }
}
