namespace Game.Meta;

/// <summary>Marks each loadout that holds a piece which the player can improve now. The dot of auto-equip stays off.</summary>
public sealed class SuitBadges : BadgeWatcher
{
    protected override void Watch()
    {
        Badge(RedPointKey.EquipmentEduTabEquipTab, under: RedPointKey.EquipmentEduTab);
        foreach (var suit in educationData.heroData.suitList)
        {
            Badge(RedPointKey.Suit + suit.id, under: RedPointKey.EquipmentEduTabEquipTab)
                .Upgrade(() => suit.equipments.Values.Any(educationData.CanImprove))
                .OnResource(Resource.ResourceForUpgradeEquip)
                .On(educationData, (it, rule) =>
                {
                    it.equipEquipmentToSuitAction += rule.Check;
                    it.unequipEquipmentFromSuitAction += rule.Check;
                    it.addPropEvent += rule.Check;
                    it.usePropEvent += rule.Check;
                    // Iron is paid before the level rises, and stars cost none.
                    it.upgradeEquipmentInstanceEvent += rule.Check;
                    it.compoundEquipmentSuccEvent += rule.Check;
                    it.upgradeEquipmentSkillSuccEvent += rule.Check;
                });
        }
    }
}
