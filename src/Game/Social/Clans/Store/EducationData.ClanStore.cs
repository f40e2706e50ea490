namespace Game.State;

/// <summary>The clan's store, which takes clan points.</summary>
partial class EducationData
{
    public event Action? clanStorePurchaseItemEvent;

    /// <summary>The caller has made sure that the item is there and that the player can pay.</summary>
    /// <returns>What he got.</returns>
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
