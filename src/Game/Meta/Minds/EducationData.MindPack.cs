namespace Game.State;

/// <summary>
/// Offers the shop's pack of inner force: when a pool opens, after some upgrades, and when the player has too little.
/// </summary>
public partial class EducationData
{
    private const int FirstMindPool = 1;

    /// <summary>The number of arts in the first pool that the player must learn before its pack is offered.</summary>
    private const int MindsBeforePack = 2;

    /// <summary>Raised with the pack to offer; null if a pool opens without a pack of its own.</summary>
    public event Action<StoreItemData?>? popupMindPackAction;

    private StoreItemData? MindPackOnSale =>
        storeDataRoot.xinfa1Pack is { cost.limit: { hasActivated: true, remainCount: > 0 } } pack ? pack : null;

    /// <returns>The pack, if this call has moved it to the pool's level; otherwise null.</returns>
    public StoreItemData? activeXinfaPackById(int poolId)
    {
        if (storeDataRoot.xinfa1Pack is not { } pack || !pack.HasLevel(poolId))
            return null;
        if (poolId == FirstMindPool && mindDataRoot.pools[poolId].list.Count(static mind => mind.IsLearned) < MindsBeforePack)
            return null;

        activatePack(pack);
        return pack.updateLevel(poolId) ? pack : null;
    }

    public void activatePack(StoreItemData item)
    {
        if (item.totalPurchaseCount == 0 && !item.cost.limit.hasActivated)
            activateStoreItem(item);
    }

    public void checkPopupMindPack()
    {
        if (MindPackOnSale is { } pack && mindDataRoot.checkPopupByUpgrade())
            popupMindPackAction?.Invoke(pack);
    }

    /// <returns>Whether the pack was offered.</returns>
    public bool checkPopupMindPackByResourceNotEnough()
    {
        if (MindPackOnSale is not { } pack)
            return false;

        saveMind();
        if (!mindDataRoot.checkPopupByResourceNotEnough())
            return false;

        popupMindPackAction?.Invoke(pack);
        return true;
    }
}
