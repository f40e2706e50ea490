/*
 * Looks up rewards by id. An unknown id silently gives null from the single lookups, while
 * getRewardList logs an error and returns an empty list.
 */
namespace Game.Meta;

partial class RewardDataHandler
{
    public RewardConfig? getRewardConfig(int rewardId) => configRoot?.Config.objectValue(rewardId, null);

    /// <summary>Null if there is no reward.</summary>
    public ObjectKeyCount? getFirstReward(int rewardId) => getRewardConfig(rewardId)?.List.FirstOrDefault();

    public List<ObjectKeyCount> getRewardList(int rewardId)
    {
        // Copied, so callers can change the list freely.
        if (getRewardConfig(rewardId) is { } reward)
            return [.. reward.List];

        Log.Error($"getRewardList:{rewardId} not exist");
        return [];
    }

    public IReadOnlyDictionary<int, RewardConfig> getRewardConfigs() => configRoot?.Config ?? [];
}
