namespace Game.Meta;

/// <summary>The table of rewards, by id.</summary>
public sealed class RewardDataHandler : SimpleProtoBufConfigHandler<RewardConfigRoot, RewardDataHandler>
{
    public override string module => "reward";

    public RewardConfig? getRewardConfig(int rewardId) => configRoot?.Config.objectValue(rewardId, null);

    /// <summary>Null if there is no reward.</summary>
    public ObjectKeyCount? getFirstReward(int rewardId) => getRewardConfig(rewardId)?.List.FirstOrDefault();

    public List<ObjectKeyCount> getRewardList(int rewardId)
    {
        if (getRewardConfig(rewardId) is { } reward)
            return [.. reward.List];

        Log.Error($"getRewardList:{rewardId} not exist");
        return [];
    }

    public IReadOnlyDictionary<int, RewardConfig> getRewardConfigs() => configRoot?.Config ?? [];
}
