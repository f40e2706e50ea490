namespace Game.Meta;

/// <summary>All sets, as far as the player has them.</summary>
public sealed class EquipmentSuitDataRoot : SimpleDataRoot<EquipmentSuitConfig, EquipmentSuitData, EquipmentSuitConfigRoot>
{
    /// <summary>The best set with a bonus that this outfit could wear with such a weapon: more stars beat more pieces.</summary>
    public EquipmentSuitData? getSuitData(HeroSuitData suit, int weaponType)
    {
        var fitting = dataList.FindAll(set => set.config.weaponType == weaponType);
        fitting.ForEach(set => set.getCurrentSuitInstances(suit));
        return fitting.Where(static set => set.suitLevel > 0).MaxBy(static set => (set.config.quality, set.suitLevel));
    }
}
