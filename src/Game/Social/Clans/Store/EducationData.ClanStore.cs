namespace Game.State;

/// <summary>Purchases in the clan's store, for clan points.</summary>
partial class EducationData
{
    public event Action? clanStorePurchaseItemEvent;

    /// <summary>The caller has checked that the item is available and that the player can pay.</summary>
    /// <returns>The purchased rewards.</returns>
    public SimpleRewardListConfig clanStorePurchaseItem(ClanStoreItemData item)
    {
        costResource(Resource.ClanPoint, item.config.cost);
        item.addCount(1);
        var reward = instantiateReward(item.config.reward);
        claimReward(reward, RewardChannel.ClanStore);
        clanStorePurchaseItemEvent?.Invoke();
        saveClan();
        return reward;
    }
}
