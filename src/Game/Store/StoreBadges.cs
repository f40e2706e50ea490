namespace Game.Store;

/// <summary>Badges for shelves with news, available tea breaks, affordable chests, and the gift for the first purchase.</summary>
public sealed class StoreBadges : BadgeWatcher
{
    private StoreDataRoot Root => educationData.storeDataRoot;

    protected override void Watch()
    {
        foreach (var tab in Root.tabList.Where(static tab => tab.config.IsOnScreen))
        {
            var key = RedPointKey.StoreTab + tab.id;
            Badge(key, under: RedPointKey.StoreEduTab)
                .LockedUntil(tab.config.type == StoreTabType.Dashu ? Unlocks.daShuData : null);
            tab.moduleList.ForEach(module => WatchShelf(module, key));
        }

        var giftTab = Root.tabList.Find(static tab => tab.config.containFirstPayBtn);
        Badge(RedPointKey.FirstPay, under: RedPointKey.StoreTab + (giftTab?.id ?? 0))
            .Dot(() => Root.firstPayStatus == FirstPayStatus.Unlocked)
            .On(Root, static (it, rule) =>
            {
                it.unlockFirstPayEvent += rule.Check;
                it.claimFirstPayEvent += rule.Check;
            });
    }

    private void WatchShelf(StoreModuleData module, string tabKey)
    {
        var key = RedPointKey.StoreModule + module.id;
        Badge(key, under: tabKey).New(() => module.isNew).Offer(() => module.isRedPoint).On(module, static (it, rule) =>
        {
            it.newStateChangeEvent += rule.Check;
            it.redPointStatusChangeEvent += rule.Check;
        });
        Group(WatchItems).On(module, static (it, group) =>
        {
            it.addItemEvent += group.Check;
            it.removeItemEvent += group.Check;
        });

        void WatchItems()
        {
            foreach (var item in module.itemList)
            {
                WatchItem(item, key);
                if (item.otherItemData is { } other)
                    WatchItem(other, key);
            }
        }
    }

    private void WatchItem(StoreItemData item, string shelfKey)
    {
        var isChest = (item.containsKeyCost || item.containsGemCost) && educationData.isStoreItemInChestTab(item);
        var badge = Badge(RedPointKey.StoreItem + item.id, under: shelfKey)
            .Offer(() => item.getCurCost(educationData) is { costType: StoreCostType.Ads, limit: var limit }
                ? limit is { config.type: not StoreItemLimitType.None, inCooldown: false }
                : isChest && (canShowChestItemRedPoint(item, 1) || canShowChestItemRedPoint(item, 10)))
            .On(item, static (it, rule) => it.costLimitStatusChangeEvent += rule.Check);
        if (!isChest)
            return;

        badge.On(Root, static (it, rule) => it.chestKeyRedPointStatusChangeEvent += rule.Check)
            .On(educationData, static (it, rule) => it.changeResourceEvent += changed =>
            {
                if (changed == Resource.Gem || Resource.isKey(changed))
                    rule.Check();
            });
    }

    private bool canShowChestItemRedPoint(StoreItemData item, int purchaseCount) =>
        item.getCurCost(educationData, purchaseCount) is { costType: StoreCostType.Normal, limit.inCooldown: false } cost
        && Root.shouldShowChestCostRedPoint(cost.resourceType)
        && educationData.resourceShowCount(cost.resourceType) >= item.PriceOf(cost, purchaseCount);
}
