namespace Game.State;

/// <summary>Every purchase in the store begins with <see cref="buyStoreItem"/> and ends here, however it was paid.</summary>
partial class EducationData
{
    /// <summary>Seconds within which the server learns of a purchase.</summary>
    private const float PurchaseUploadDelay = 0.05f;

    /// <summary>How many of the item the purchase has that is being booked.</summary>
    private int bookedCount = 1;

    /// <summary>The main screen takes the payment for the item, its cost and the count.</summary>
    public event Action<StoreItemData, StoreItemCostData, int>? buyStoreItemEvent;

    /// <summary>Before the reward is given: inner arts add to it.</summary>
    public event Action<StoreItemData, SimpleRewardListConfig>? buyStoreItemExtraRewardEvent;

    public event Action<StoreItemData, SimpleRewardListConfig>? buyStoreItemSuccEvent;

    public event Action<StoreItemData>? buyStoreItemFailEvent;

    /// <summary>For a chest, call <see cref="openChestByStoreItem"/>, which comes here once it is drawn.</summary>
    public void buyStoreItem(StoreItemData? item, StoreItemCostData cost, int count = 1)
    {
        if (item == null)
            return;

        item.isPurchasing = true;
        buyStoreItemEvent?.Invoke(item, cost, count);
    }

    public void onBuyStoreItemEnd(StoreItemData item) => item.isPurchasing = false;

    public void onBuyStoreItemFail(StoreItemData item)
    {
        onBuyStoreItemEnd(item);
        buyStoreItemFailEvent?.Invoke(item);
    }

    /// <summary>It is paid: books the purchase and gives the goods.</summary>
    /// <param name="orderId">The order at the till; -1 where it was paid otherwise.</param>
    public void onBuyStoreItemSucc(StoreItemData item, StoreItemCostData cost, int orderId = -1, int count = 1)
    {
        bookedCount = count;
        var earnedBefore = item.guaranteeData?.rewardIndex ?? 0;
        item.originItemData.addChestOpenCount(item, count);
        item.purchase(cost, count);
        saveStore();

        var goods = item.config.chestConfig != null ? TakeDrawnChests(item, count) : item.reward * count;
        if (item.isDoubleReward)
        {
            goods *= 2;
            item.curDoubleRewardCount++;
        }

        var reward = checkWishReward(item, instantiateReward(goods));
        if (item.guaranteeData is { } guarantee)
            AddGuaranteed(reward, item, guarantee, earnedBefore, count);
        buyStoreItemExtraRewardEvent?.Invoke(item, reward);

        var channel = new RewardChannel(RewardChannel.Store, item.id, orderId);
        if (item.config.vipPoint > 0)
            claimReward(
                new SimpleRewardConfig(SimpleRewardType.Resource, Resource.VIPPoint, item.config.vipPoint), channel, temp: false);
        claimReward(reward, channel, temp: true);
        onBuyStoreItemEnd(item);
        storeDataRoot.moduleList.ForEach(module => module.onBuyItemSucc(item, cost));
        if (item.isDashuItem)
        {
            statDSGW();
            statDTDSGW(new TaskParameters { cnt2 = 1 });
        }

        buyStoreItemSuccEvent?.Invoke(item, reward);
        addCurrentPackDelay(PurchaseUploadDelay);
    }
}
