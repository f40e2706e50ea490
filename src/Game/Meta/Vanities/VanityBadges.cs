/*
 * Builds a tree of badges: the costume page, then weapon types, slots and single costumes. Only
 * costumes have conditions of their own; the levels above are linked by the under argument. The
 * tabs and cards find their badge by the same keys, so TabKey must stay in step with both sides.
 */
namespace Game.Meta;

/// <summary>Marks new costumes, and lower prices that the player can pay and hasn't seen.</summary>
public sealed class VanityBadges : BadgeWatcher
{
    public static string TabKey(int weaponType) => RedPointKey.VanityTab + weaponType;

    /// <summary>
    /// Type 3 and slot 1 give the type's key followed by "_1".
    /// </summary>
    public static string TabKey(int weaponType, int slot) => $"{TabKey(weaponType)}_{slot}";

    protected override void Watch()
    {
        Badge(RedPointKey.EquipmentEduTabVanityTab, under: RedPointKey.EquipmentEduTab);
        if (educationData.vanityDataRoot is not { } root)
            return;

        foreach (var (kind, slots) in root.classfiedDatas.Where(static kind => kind.Key is >= WeaponCategory.Fist and <= WeaponCategory.Skin))
        {
            Badge(TabKey(kind), under: RedPointKey.EquipmentEduTabVanityTab);
            foreach (var slot in slots.Keys)
                Badge(TabKey(kind, slot), under: TabKey(kind));
        }

        var unlock = educationData.unlockSystemDataRoot.vanityUnlockData;
        foreach (var vanity in root.dataList)
        {
            // The offer needs both the shared flag and an unread, payable price of its own. The
            // bindings below name what can change the conditions: gems, the feature's unlocking,
            // the shared flag and the costume itself. A condition that depends on something else
            // needs a further binding, or the badge goes stale.
            Badge(RedPointKey.Vanity + vanity.id, under: TabKey(vanity.config.weaponType, vanity.slotId))
                .Offer(() => root.showHalfCostRedPoint && educationData.IsUnreadOffer(vanity))
                .New(() => unlock.isUnlock && vanity.isNew)
                .OnResource(Resource.Gem)
                .OnUnlock(unlock)
                .On(root, (it, rule) => it.halfCostRedPointStatusChangeEvent += rule.Check)
                .On(vanity, (it, rule) =>
                {
                    it.newStatusChangeEvent += rule.Check; // also raised when it is gained or lost
                    it.unlockHalfCostAction += rule.Check;
                });
        }
    }
}
