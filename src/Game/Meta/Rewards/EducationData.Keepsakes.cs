namespace Game.State;

/// <summary>Portraits, permanent titles and costumes can be had once. A player who already has one gets gems instead.</summary>
partial class EducationData
{
    /// <summary>For a portrait or title; a costume is worth its price.</summary>
    public const int GemsForKeepsake = 30;

    public event Action? KeepsakeTraded;

    /// <summary>Whether the reward is a portrait, a permanent title or a costume that the player already has.</summary>
    public bool IsOwnedKeepsake(SimpleRewardConfig reward) =>
        reward is { rewardType: SimpleRewardType.Avatar or SimpleRewardType.Vanity } or { rewardType: SimpleRewardType.Title, count: PlayerTitleData.ForEver }
        && isPlayerOwnReward(reward);

    /// <summary>What the player would get for a prize: gems in place of what he has.</summary>
    /// <param name="isTaken">Whether he has had the prize in this run. Then it is shown as it was.</param>
    public SimpleRewardListConfig Offered(SimpleRewardListConfig prize, bool isTaken)
    {
        SimpleRewardListConfig offered = [.. prize];
        return !isTaken && TradeOwnedKeepsakes(offered) ? offered : prize;
    }

    /// <returns>Whether there were any.</returns>
    private bool TradeOwnedKeepsakes(SimpleRewardListConfig list)
    {
        var owned = list.rewardList.FindAll(IsOwnedKeepsake);
        if (owned.Count == 0)
            return false;

        list.rewardList.RemoveAll(owned.Contains);
        list.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, owned.Sum(GemsFor)));
        return true;
    }

    private double GemsFor(SimpleRewardConfig keepsake) =>
        keepsake.rewardType == SimpleRewardType.Vanity ? vanityDataRoot!.getData(keepsake.rewardId)!.cost : GemsForKeepsake;

    /// <summary>Called before the reward is given.</summary>
    private void TellIfTraded(SimpleRewardListConfig reward)
    {
        if (reward.Any(IsOwnedKeepsake))
            KeepsakeTraded?.Invoke();
    }
}
