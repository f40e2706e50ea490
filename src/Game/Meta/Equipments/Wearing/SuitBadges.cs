namespace Game.Meta;

/// <summary>Marks each loadout that holds a piece which the player can upgrade now. Auto-equip has no red point here.</summary>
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
                .OnResource(Resource.CommonForgeMat1)
                .OnResource(Resource.CommonForgeMat2)
                .OnResource(Resource.CommonForgeMat3)
                .On(educationData, (it, rule) =>
                {
                    it.equipEquipmentToSuitAction += rule.Check;
                    it.unequipEquipmentFromSuitAction += rule.Check;
                    it.addPropEvent += rule.Check;
                    it.usePropEvent += rule.Check;

                    // Other pieces are the material for stars, skills and smithing.
                    it.addEquipmentInstanceEvent += rule.Check;
                    it.removeEquipmentInstanceEvent += rule.Check;
                    it.changeEquipmentProtectedEvent += rule.Check;

                    // The price is taken before the upgrade, so the check must run again after it.
                    it.upgradeEquipmentInstanceEvent += rule.Check;
                    it.upgradeEquipmentSkillSuccEvent += rule.Check;
                    it.upgradeEquipmentSmithAction += rule.Check;
                });
        }
    }
}
