/*
 * Keeps one loadout as items by slot, together with an optional name from the player. Both ways of
 * changing an item end in OnWornChanged, so the cached save data and the weapon property follow
 * the dictionary. Loading from the config clears the name, and loading from saved data reads it
 * back.
 */
namespace Game.Battle;

/// <summary>A stored loadout. The same item may be in several of them.</summary>
public sealed partial class HeroSuitSettingData : WornSuitData<HeroSuitSettingConfig>
{
    /// <summary>The player's name for it; empty until he chooses one.</summary>
    public string modifiedName { get; private set; } = "";

    public string name => modifiedName.Length > 0 ? modifiedName : LocalizedUtils.StringForKey(config.name);

    /// <summary>
    /// Replaces whatever the slot held, without telling the caller; the result is true in every
    /// case.
    /// </summary>
    public bool addEquipment(int slotId, EquipmentInstance instance)
    {
        equipments[slotId] = instance;
        OnWornChanged();
        return true;
    }

    public bool removeEquipment(EquipmentInstance instance)
    {
        if (EquipmentSlot.GetSlotByType(instance.config.type) is { } slot)
            equipments.Remove(slot.id);
        OnWornChanged();
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setString("name", modifiedName, "");
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        modifiedName = "";
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        modifiedName = parameters.stringValue("name", "")!;
    }
}
