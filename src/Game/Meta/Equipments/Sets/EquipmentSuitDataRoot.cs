namespace Game.Meta;

/// <summary>All sets, with the player's pieces of each.</summary>
public sealed class EquipmentSuitDataRoot : SimpleDataRoot<EquipmentSuitConfig, EquipmentSuitData, EquipmentSuitConfigRoot>
{
    /// <summary>
    /// The best set bonus that the loadout could wear for this weapon type: stars count before the number of pieces, and that before the
    /// strength of the pieces.
    /// </summary>
    /// <param name="weaponStars">A set's own weapon with fewer stars doesn't count.</param>
    public EquipmentSuitData? getSuitData(HeroSuitData suit, int weaponType, int weaponStars = 0)
    {
        var fitting = dataList.FindAll(set => set.config.weaponType == weaponType);
        fitting.ForEach(set => set.getCurrentSuitInstances(suit, weaponStars));
        return fitting.Where(static set => set.suitLevel > 0).MaxBy(static set => (set.config.quality, set.suitLevel, set.Strength));
    }
}
