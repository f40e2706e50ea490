/*
 * Opens chests in one of two ways that meet in buyStoreItem. The first single purchases take their
 * contents from the chest's sequence; later ones go to the server through openChest, and the
 * answer comes back to openChestSucc. Either way the contents wait in item.lastChestReward until
 * TakeDrawnChests removes them, so they must be stored before buyStoreItem is called.
 * AddGuaranteed then appends what a guarantee owes, and checkWishReward may turn five-star pieces
 * into the wished one. StartStoreChests connects the badge listener and unlocks the guarantees.
 */
using static Game.Store.ChestErrorCode;

namespace Game.State;

/// <summary>Opens the store's chests, and adds the results of wishes and guarantees.</summary>
partial class EducationData
{
    public event Action<ChestErrorCode>? openChestFailEvent;

    /// <summary>Raised when the server has drawn the contents, before the payment.</summary>
    public event Action<StoreItemData, SimpleRewardListConfig>? openChectSuccAction;

    public event Action<StoreGuaranteeData>? updateStoreGuaranteeEvent;

    /// <summary>The results of a chest's first single purchases are fixed by its sequence and need no server.</summary>
    public void openChestByStoreItem(StoreItemData item, StoreItemCostData cost, int purchaseCount = 1)
    {
        if (item.config.chestConfig is not { } chest)
            return;

        // Two items sell the silver chest, one for tea breaks and one for keys. They share the sequence.
        var opened = item.originItemData.totalPurchaseCount + (item.originItemData.otherItemData?.totalPurchaseCount ?? 0);
        // With a sequence of 3 and one chest per purchase, 2 opened chests give 2 + 1 <= 3, so
        // entry 2 is used. The next purchase gives 4 and goes to the server.
        if (purchaseCount == 1 && opened + item.config.chestCount <= chest.sequence.Count)
        {
            setLastChestReward(item, chest.sequence[opened]);
            buyStoreItem(item, cost);
            return;
        }

        // The purchase limit is looked at only if the connection and order checks pass, so
        // listeners get the first reason found.
        var code = checkCanOpenChest();
        if (code == None && item.originItemData.chestReachLimit(item, purchaseCount))
            code = ReachLimit;
        if (code != None)
        {
            openChestFailEvent?.Invoke(code);
            return;
        }

        // Set after the checks, so that a refused attempt leaves the flag as it was.
        item.isPurchasing = true;
        // The server is asked for chests, not purchases: 1 purchase of an item with 10 chests asks
        // for 10. openChestSucc divides by the same number to get back to purchases.
        openChest(chest.id, cost.id, purchaseCount * item.config.chestCount, item.id);
    }

    /// <summary>
    /// The order decides which code wins: a running purchase hides a missing connection, and that
    /// hides an order that still exists.
    /// </summary>
    public ChestErrorCode checkCanOpenChest() =>
        svrOrderPurchasing ? IsPurchasing
        : HttpUtils.Instance == null || !NTPManager.ConnectionEnabled ? ServerError
        : svrOrderInst != null ? InstExist : None;

    public void setLastChestReward(StoreItemData item, SimpleRewardListConfig? rewards) => item.lastChestReward = rewards;

    public void addEquipSwapCount()
    {
        storeDataRoot.currentEquipSwapCount++;
        saveStore();
    }

    public void addChestViewCount()
    {
        storeDataRoot.addChestViewCount();
        saveStore();
    }

    public void setWishEquipment(StoreItemData item, EquipmentData? equipment)
    {
        // Null is stored as IC.NotFound, which checkWishReward treats as having no wish.
        item.wish?.selectEquipment(equipment?.id ?? IC.NotFound);
        saveStore();
    }

    public EquipmentData? getWishEquipment(StoreItemData item) =>
        item.wish is { } wish ? equipmentDataRoot.getData(wish.selectedEquipment) : null;

    /// <summary>Each five-star piece in the list may be replaced by the one that the player has wished for.</summary>
    /// <returns>The same list.</returns>
    public SimpleRewardListConfig checkWishReward(StoreItemData item, SimpleRewardListConfig reward)
    {
        // The wish is read from the origin item, so an item sold as the other one shares it.
        // Without a selected piece the list comes back unchanged and nothing is saved.
        if (item.originItemData.wish is not { selectedEquipment: not IC.NotFound and var wished } wish)
            return reward;

        foreach (var one in reward)
        {
            if (one.rewardType != SimpleRewardType.Equipment
                || equipmentDataRoot.getData(one.rewardId)?.config.quality.id != EquipmentQuality.Q5)
                continue;

            // Drawing the wished piece itself resets the wish. For another five-star piece
            // checkSucc decides; if it fails, the piece stays. In the other two cases the entry is
            // marked as a wish, even if its id was already right.
            if (one.rewardId == wished)
                wish.reset();
            else if (!wish.checkSucc())
                continue;

            (one.rewardId, one.tipType) = (wished, RewardTipType.Wish);
        }

        saveStore();
        return reward;
    }

    private static void AddAsGuaranteed(
        SimpleRewardListConfig reward, SimpleRewardListConfig extra, StoreGuaranteeData guarantee, int every)
    {
        extra.rewardDesc = LocalizedUtils.Format("每开启{0}次{1},额外获得:", every, LocalizedUtils.StringForKey(guarantee.config.desc));
        extra.rewardCategory = ExtraRewardCategory.Guarantee;
        // The place to attach is looked up on each call, because AddGuaranteed can add two extras
        // to the same reward.
        reward.getFinalExtraReward().extraReward = extra;
    }

    private void StartStoreChests()
    {
        Scope.Listen(this, it => it.changeResourceDetailEvent += storeOnChestResourceDetailChange);
        foreach (var guarantee in storeDataRoot.guaranteeList)
        {
            // A guarantee whose system is still locked waits for the unlock event. One whose
            // system is unlocked, or has no data, is unlocked right away.
            if (unlockSystemDataRoot.getData(guarantee.config.unlockId) is { isUnlock: false } system)
            {
                guarantee.unlockSystemData = system;
                Scope.Listen(system, it => it.unlockSystemAction += _ => onGuaranteeUnlock(guarantee));
            }
            else
            {
                SaveIf(guarantee.unlock(), saveStore);
            }
        }
    }

    private void onGuaranteeUnlock(StoreGuaranteeData guarantee)
    {
        guarantee.unlock(refreshCount: true);
        updateStoreGuaranteeEvent?.Invoke(guarantee);
        saveStore();
    }

    /// <summary>Called when the server's result has arrived. Payment and rewards follow in the same frame.</summary>
    private void openChestSucc(SvrOrderInstance instance)
    {
        // The pattern also rejects an item with a chestCount of zero, which would break the
        // division at the end.
        if (storeDataRoot.getData(instance.storeItemId) is not { config.chestCount: > 0 } item)
        {
            Log.Error($"尝试开启箱子时，找不到商品:{instance.productId}");
            Toast.Show("无法正确开启箱子，请尝试更新游戏版本");
            return;
        }

        SimpleRewardListConfig drawn =
            [.. instance.objs.Select(static one => new SimpleRewardConfig(one.type, one.id, one.count))];
        setLastChestReward(item, drawn);
        openChectSuccAction?.Invoke(item, drawn);
        // Cost type 2 selects the last entry of the cost list, and any other value the item's
        // default cost. A count of 10 with 10 chests per item is 1 purchase.
        buyStoreItem(item, instance.costType == "2" ? item.costList[^1] : item.cost, instance.count / item.config.chestCount);
    }

    private SimpleRewardListConfig TakeDrawnChests(StoreItemData item, int count)
    {
        var drawn = item.lastChestReward ?? [];
        // Cleared on taking, so the same contents cannot be handed out by a second call.
        setLastChestReward(item, null);
        statCQBX(new TaskParameters(item.config.chestCount * count) { chestId = item.config.chestConfig!.id });
        statDTCQBX(new TaskParameters { cnt2 = count });
        return drawn;
    }

    /// <summary>Adds the guaranteed rewards that this purchase has reached, and additional chests from VIP.</summary>
    private void AddGuaranteed(
        SimpleRewardListConfig reward, StoreItemData item, StoreGuaranteeData guarantee, int earnedBefore, int count)
    {
        // The index counts rewards earned over all rounds. If it rises from 2 to 4, rewards 2 and
        // 3 are owed.
        var earned = guarantee.rewardIndex;
        if (earned > earnedBefore)
        {
            SimpleRewardListConfig owed =
                [.. Enumerable.Range(earnedBefore, earned - earnedBefore).SelectMany(guarantee.getRewardByIndex)];
            // The last reward earned gives the number shown to the player. With 4 rewards per
            // round, an index of 5 wraps to (5 - 1) % 4 = 0, the first entry.
            var mark = guarantee.getPurchaseCountByIndex((earned - 1) % guarantee.config.rewardList.Count);
            AddAsGuaranteed(reward, checkWishReward(item, instantiateReward(owed)), guarantee, mark);
        }

        // Raised even if no reward was reached, because the progress on display has to follow each
        // purchase.
        updateStoreGuaranteeEvent?.Invoke(guarantee);
        if (guarantee.getExtraGetCount(count * item.config.chestCount) is > 0 and var more)
        {
            var chests = instantiateReward([new SimpleRewardConfig(SimpleRewardType.Chest, guarantee.config.chestId, more)]);
            // For 2 extra chests at a target of 10, the text names 20 openings.
            AddAsGuaranteed(reward, chests, guarantee, more * guarantee.extraGetTargetCount);
        }
    }
}
