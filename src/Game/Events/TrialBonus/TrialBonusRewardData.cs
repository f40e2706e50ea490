namespace Game.Events;

/// <summary>The reward of one group on one track. Its id is the track.</summary>
public sealed class TrialBonusRewardData : UnitSimpleData<TrialBonusRewardConfig>
{
    /// <see cref="StatusCanUnlock"/> means that enough tickets are spent, but the track is not bought.
    public const int StatusNotOpen = 0, StatusCanUnlock = 1, StatusCanClaim = 2, StatusClaimed = 3;

    public override int id => (int)rewardType;

    public TrialBonusRewardType rewardType => config.RewardType;

    public int status { get; private set; }

    /// <returns>Whether it changed.</returns>
    public bool setStatus(int status)
    {
        var changes = this.status != status;
        this.status = status;
        return changes;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters) => status = parameters.intValue("status");
}
