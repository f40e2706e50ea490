namespace Game.State;

/// <summary>Every purchase in the store begins with <see cref="buyStoreItem"/> and ends here, whatever the way to pay.</summary>
partial class EducationData
{
    /// <summary>Seconds until a purchase is uploaded.</summary>
    private const float PurchaseUploadDelay = 0.05f;

    /// <summary>The number of items in the purchase that is being processed.</summary>
    private int bookedCount = 1;

    /// <summary>Whether a purchase is being counted and given. Tasks hear of it before the player sees his goods, so their windows wait.</summary>
    public bool isBooking { get; private set; }

    /// <summary>Raised to take the payment, with the item, its cost and the number.</summary>
    public event Action<StoreItemData, StoreItemCostData, int>? buyStoreItemEvent;

    /// <summary>Raised before the reward is given, so that inner arts can add to it.</summary>
    public event Action<StoreItemData, SimpleRewardListConfig>? buyStoreItemExtraRewardEvent;

    public event Action<StoreItemData, SimpleRewardListConfig>? buyStoreItemSuccEvent;

    public event Action<StoreItemData>? buyStoreItemFailEvent;

    /// <summary>For a chest, call <see cref="openChestByStoreItem"/>, which calls this after the draw.</summary>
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

    /// <summary>Called after the payment: counts the purchase and gives the rewards.</summary>
    /// <param name="orderId">The order at the till; -1 for other ways to pay.</param>
    public void onBuyStoreItemSucc(StoreItemData item, StoreItemCostData cost, int orderId = -1, int count = 1)
    {
        isBooking = true;
        try
        {
            Book(item, cost, orderId, count);
        }
        finally
        {
            isBooking = false;
            onBuyStoreItemEnd(item);
        }
    }

    private void Book(StoreItemData item, StoreItemCostData cost, int orderId, int count)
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
