namespace Game.State;

/// <summary>An event may come back with the same portrait or title. A player who already has it gets gems instead.</summary>
partial class EducationData
{
    public const int GemsForKeepsake = 30;

    public event Action? KeepsakeTraded;

    /// <summary>Whether the reward is a portrait or a permanent title that the player already has.</summary>
    public bool IsOwnedKeepsake(SimpleRewardConfig reward) =>
        reward is { rewardType: SimpleRewardType.Avatar } or { rewardType: SimpleRewardType.Title, count: PlayerTitleData.ForEver }
        && isPlayerOwnReward(reward);

    /// <summary>What the player would get for a prize: gems in place of a portrait or title that he has.</summary>
    /// <param name="isTaken">Whether he has had the prize in this run. Then it is shown as it was.</param>
    public SimpleRewardListConfig Offered(SimpleRewardListConfig prize, bool isTaken)
    {
        SimpleRewardListConfig offered = [.. prize];
        return !isTaken && TradeOwnedKeepsakes(offered) ? offered : prize;
    }

    /// <returns>Whether there were any.</returns>
    private bool TradeOwnedKeepsakes(SimpleRewardListConfig list)
    {
        if (list.rewardList.RemoveAll(IsOwnedKeepsake) is not (> 0 and var traded))
            return false;

        list.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, traded * GemsForKeepsake));
        return true;
    }
}
