using Messages;

namespace Game.Social;

/// <summary>Conversions of the boards' messages for game and server.</summary>
public static class RankMessages
{
    extension(IDictionary<string, int> rewards)
    {
        public SimpleRewardListConfig ToRewardList() =>
            new(rewards.ToDictionary(static reward => reward.Key, static object? (reward) => reward.Value));
    }

    extension(RankGetRuleRewardModel rule)
    {
        public bool HoldsPlace(int no) => rule.Begin <= no && no <= rule.End;
    }

    extension(RankGetRuleModel rules)
    {
        /// <summary>One for each tier, from the lowest on.</summary>
        public IReadOnlyList<RankGetRuleRewardModel> ForTiers(int pttId) => rules.Rewards.GetValueOrDefault(pttId)?.Rewards ?? [];

        public IReadOnlyList<RankGetRuleRewardModel> ForPlaces(int pttId) =>
            rules.Rewards1.GetValueOrDefault(pttId)?.Rewards ?? [];
    }
}
