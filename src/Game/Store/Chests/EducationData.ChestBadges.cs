/*
 * Scans the items of the chest tabs to decide whether keys or gems can open one. A change of a
 * balance arrives in storeOnChestResourceDetailChange, which runs the matching scan and sets a
 * flag in storeDataRoot; checkStoreChestKeyRedPoint clears both flags. A shown item can have a
 * second one in otherItemData, which the scans take into account. Gems count only where the keys
 * do not suffice.
 */
namespace Game.State;

/// <summary>Tells whether the player could open one of the store's chests, and controls the badges for that.</summary>
partial class EducationData
{
    private const int ManyChests = 10;

    private IEnumerable<StoreItemData> ShownChests =>
        storeDataRoot.tabList.Where(static tab => tab.config.type == StoreTabType.Chest)
            .SelectMany(static tab => tab.moduleList).SelectMany(static module => module.itemList);

    public bool isStoreItemInChestTab(StoreItemData item) =>
        ShownChests.Any(shown => shown == item || shown.otherItemData == item);

    /// <summary>
    /// Null is accepted and gives false, so callers can pass otherItemData unchecked.
    /// </summary>
    public bool isStoreItemOpenableByKey(StoreItemData? item) => item != null && HasKeysFor(item, 1);

    public bool hasOpenableChestByKey() =>
        ShownChests.Any(item => isStoreItemOpenableByKey(item) || isStoreItemOpenableByKey(item.otherItemData));

    /// <summary>Gems are only used if the player lacks the keys.</summary>
    public bool canUseChestGemCostNow(StoreItemData item, int count) => item.containsGemCost && !HasKeysFor(item, count);

    /// <param name="gems">Negative for the player's current gems.</param>
    public bool isStoreItemOpenableByGem(StoreItemData item, int count, double gems = -1) => item.costList.Exists(cost =>
        cost is { isGemCost: true, limit.inCooldown: false } && item.PriceOf(cost, count) is > 0 and var price
        && price <= (gems < 0 ? totalGem : gems));

    /// <inheritdoc cref="isStoreItemOpenableByGem"/>
    public bool hasOpenableChestByGem(double gems = -1)
    {
        // One chest is tested on the shown item, ten on its other item. An item without another is
        // tested for both counts.
        return ShownChests.Any(item => Affords(item, 1) || Affords(item.otherItemData ?? item, ManyChests));

        bool Affords(StoreItemData item, int count) =>
            canUseChestGemCostNow(item, count) && isStoreItemOpenableByGem(item, count, gems);
    }

    /// <summary>Called when the player looks at the chests: puts out both badges.</summary>
    public void checkStoreChestKeyRedPoint()
    {
        if (storeDataRoot.showChestKeyRedPoint || storeDataRoot.showChestGemRedPoint)
            saveStore();
        storeDataRoot.showChestKeyRedPoint = storeDataRoot.showChestGemRedPoint = false;
    }

    /// <summary>
    /// A single key cost must cover the whole count: a cost of 1 with count 10 needs 10 keys of
    /// that type, and different types are not added up. A cost in cooldown, or with a null limit,
    /// does not match.
    /// </summary>
    private bool HasKeysFor(StoreItemData item, int count) => item.costList.Exists(cost =>
        cost is { isKeyCost: true, limit.inCooldown: false } && resourceCount(cost.resourceType) >= cost.cost * count);

    private void storeOnChestResourceDetailChange(int resourceType, double before, double after)
    {
        // Only a rise can make a chest newly affordable, so spending ends here.
        if (after <= before)
            return;

        // The gem scan gets the new balance as an argument, while the key scan reads the current
        // counts through resourceCount.
        if (resourceType == Resource.Gem && hasOpenableChestByGem(after))
            storeDataRoot.showChestGemRedPoint = true;
        else if (Resource.isKey(resourceType) && hasOpenableChestByKey())
            storeDataRoot.showChestKeyRedPoint = true;
        else
            return;

        saveStore();
    }
}
