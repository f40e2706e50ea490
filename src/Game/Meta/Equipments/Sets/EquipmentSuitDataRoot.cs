namespace Game.Meta;

/// <summary>All sets, with the player's pieces of each.</summary>
public sealed class EquipmentSuitDataRoot : SimpleDataRoot<EquipmentSuitConfig, EquipmentSuitData, EquipmentSuitConfigRoot>
{
    /// <summary>
    /// The best set bonus that the loadout could wear for this weapon type: stars count before the number of pieces.
    /// </summary>
    public EquipmentSuitData? getSuitData(HeroSuitData suit, int weaponType)
    {
        var fitting = dataList.FindAll(set => set.config.weaponType == weaponType);
        fitting.ForEach(set => set.getCurrentSuitInstances(suit));
        return fitting.Where(static set => set.suitLevel > 0).MaxBy(static set => (set.config.quality, set.suitLevel));
    }
}
