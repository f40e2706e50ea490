namespace Game.Events;

/// <summary>The reward for buying a number of luxury tracks. Its configuration is null if that reward no longer exists.</summary>
public sealed class TreasureHubAccRewardData : UnitSimpleData<TreasureHubAccRewardConfig?>
{
    public const int StatusUnfinished = 0, StatusCanClaim = 1, StatusClaimed = 2;

    /// <summary>The number of purchases that earn the reward.</summary>
    public int targetAccCount { get; private set; }

    public int rewardConfigId { get; private set; }

    public int status { get; internal set; }

    public SimpleRewardListConfig reward => config?.reward ?? [];

    public void reloadByConfig(int targetAccCount, int rewardConfigId, TreasureHubAccRewardConfig config)
    {
        this.config = config;
        (id, this.targetAccCount, this.rewardConfigId, status) = (targetAccCount, targetAccCount, rewardConfigId, StatusUnfinished);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("targetAccCount", targetAccCount);
        cacheData.setInt("rewardConfigId", rewardConfigId);
        cacheData.setInt("status", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        targetAccCount = parameters.intValue("targetAccCount");
        rewardConfigId = parameters.intValue("rewardConfigId");
        status = parameters.intValue("status");
    }
}
