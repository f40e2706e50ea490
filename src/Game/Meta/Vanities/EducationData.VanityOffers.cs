/*
 * Keeps two things apart: whether a costume's lower price is unlocked, and whether the player has
 * seen it. Unlocking goes through OpenOffers, whose event makes reloadVanityHalfCostRedPoint turn
 * the red point on. Seeing goes through MarkOffersRead, which records ids and turns it off once no
 * unread offer is left. A change in gems leads to the same reload, since an offer counts only
 * while he can pay it.
 */
namespace Game.State;

/// <summary>Lower prices that the player earns for costumes, and the red point for unseen ones that he can pay.</summary>
partial class EducationData
{
    public event Action<VanityData>? unlockVanityHalfCostEvent;

    public bool hasUnreadHalfCostVanity => vanityDataRoot?.dataList.Exists(IsUnreadOffer) == true;

    public bool isVanityHalfCostPurchasable(VanityData vanity) =>
        vanity is { status: VanityStatus.Unlock, isHalfCost: true, config.channel: RewardChannel.Vanity }
        && unlockSystemDataRoot.vanityUnlockData.isUnlock && totalShowGem >= vanity.halfCost;

    public bool IsUnreadOffer(VanityData vanity) =>
        isVanityHalfCostPurchasable(vanity) && !vanity.dataRoot.readHalfCostVanityIds.Contains(vanity.id);

    /// <summary>Unlocks the lower prices that the player's level in this weapon type has earned.</summary>
    public void unlockVanityHalfCost(WeaponData weapon) => OpenOffers(vanity => vanity.unlockHalfCost(weapon.config.id, weapon.level));

    /// <param name="type">The type of task that unlocks the prices; 0 for all.</param>
    public void unlockAllVanityHalfCost(int type = 0) =>
        OpenOffers(vanity => (type == 0 || type == vanity.config.halfCostTaskType) && vanity.unlockHalfCost());

    /// <summary>
    /// Follows the gems both ways without marking anything as seen. If the only unread offer costs
    /// 300 and he drops from 350 gems to 200, the flag is cleared; back at 300 it is set again, as
    /// its id was never recorded.
    /// </summary>
    public void reloadVanityHalfCostRedPoint()
    {
        if (hasUnreadHalfCostVanity)
        {
            vanityDataRoot!.showHalfCostRedPoint = true;
            saveVanity();
        }
        else if (vanityDataRoot is { showHalfCostRedPoint: true })
        {
            // The empty list records no id, but the call still clears the flag, announces and
            // saves.
            MarkOffersRead([]);
        }
    }

    public void refreshVanityHalfCostRedPointAfterPurchase(VanityData vanity) => MarkOffersRead([vanity]);

    /// <summary>Marks the lower prices of these costumes as seen.</summary>
    public void checkVanityHalfCostRedPoint(IEnumerable<VanityData> vanities) =>
        MarkOffersRead(vanities.Where(isVanityHalfCostPurchasable));

    private void startVanity()
    {
        if (vanityDataRoot is not { } root)
            return;

        // Listens before the unlocking below, so that prices opened there reach the red point too.
        Scope.Listen(this, it =>
        {
            it.statAction += statVanityAction;
            it.changeResourceEvent += vanityHalfCostOnResourceChange;
            it.unlockVanityHalfCostEvent += _ => reloadVanityHalfCostRedPoint();
        });
        unlockAllVanityHalfCost();
        if (root.hadInitHalfCostRedPointRead)
            return;

        // Only the first start gets here: offers he can pay by then count as seen.
        root.markHalfCostRedPointReadInitialized();
        checkVanityHalfCostRedPoint(root.dataList);
    }

    private void statVanityAction(TaskParameters ps)
    {
        if (ps.type is TaskType.TGGQ or TaskType.CQBX)
            unlockAllVanityHalfCost(ps.type);
    }

    private void vanityHalfCostOnResourceChange(int id)
    {
        if (id == Resource.Gem)
            reloadVanityHalfCostRedPoint();
    }

    /// <summary>
    /// The filter does the unlocking itself and returns true for a costume whose price it opened.
    /// Where is lazy, so event and save follow each unlock before the next costume is tried.
    /// </summary>
    private void OpenOffers(Func<VanityData, bool> opens)
    {
        foreach (var vanity in vanityDataRoot?.dataList.Where(opens) ?? [])
        {
            unlockVanityHalfCostEvent?.Invoke(vanity);
            saveVanity();
        }
    }

    private void MarkOffersRead(IEnumerable<VanityData> vanities)
    {
        if (vanityDataRoot is not { } root)
            return;

        foreach (var vanity in vanities)
            root.addReadHalfCostVanityId(vanity.id);
        if (!hasUnreadHalfCostVanity)
            root.showHalfCostRedPoint = false;
        root.AnnounceHalfCostRedPoint();
        saveVanity();
    }
}
