namespace Game.Events;

partial class TrialBonusConfigRoot : NSConfigObject
{
    /// <summary>
    /// The groups of rewards, ascending by the number of tickets that opens them. Their keys in the file mean nothing.
    /// </summary>
    public List<TrialBonusRewardConfigGroup> orderedRewardConfigGroups { get; private set; } = [];

    public void reload()
    {
        orderedRewardConfigGroups = [.. RewardConfigGroups.Values.OrderBy(static group => group.TrialTicketCount)];
        foreach (var reward in orderedRewardConfigGroups.SelectMany(static group => group.RewardConfigs))
            reward.reload();
    }
}

partial class TrialBonusRewardConfig
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    public void reload() => reward = Reward.ToRewards();
}

partial class TrialBonusBuyConfig : NSConfigObject;
