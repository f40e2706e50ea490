namespace Game.Events;

/// <summary>The reward for buying a number of luxury tracks. Its configuration is null if that reward no longer exists.</summary>
public sealed partial class TreasureHubAccRewardData : UnitSimpleData<TreasureHubAccRewardConfig?>
{
    public const int StatusUnfinished = 0, StatusCanClaim = 1, StatusClaimed = 2;

    /// <summary>The number of purchases that earn the reward.</summary>
    [Saved] public int targetAccCount { get; private set; }

    [Saved] public int rewardConfigId { get; private set; }

    [Saved] public int status { get; internal set; }

    public SimpleRewardListConfig reward => config?.reward ?? [];

    public void reloadByConfig(int targetAccCount, int rewardConfigId, TreasureHubAccRewardConfig config)
    {
        this.config = config;
        (id, this.targetAccCount, this.rewardConfigId, status) = (targetAccCount, targetAccCount, rewardConfigId, StatusUnfinished);
    }
}
