namespace Game.Store;

/// <summary>Whether the player has claimed the reward of a VIP level.</summary>
public sealed partial class VipData : UnitSimpleData<VipConfig>
{
    [Saved] public bool rewardClaimed { get; private set; }

    /// <summary>Separate, because a bucket may be added to a level after the rest was claimed.</summary>
    public bool bucketClaimed { get; private set; }

    public bool IsAllClaimed => rewardClaimed && bucketClaimed;

    /// <returns>Whether there was something to claim.</returns>
    public bool claim() => !rewardClaimed && (rewardClaimed = bucketClaimed = true);

    /// <inheritdoc cref="claim"/>
    public bool claimBucket() => !bucketClaimed && (bucketClaimed = true);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("bucketClaimed", bucketClaimed);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        bucketClaimed = parameters.boolValue("bucketClaimed") || !config.reward.containsAsyncReward();
    }
}
