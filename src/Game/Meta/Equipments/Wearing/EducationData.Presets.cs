namespace Game.State;

/// <summary>Presets: the equipment of a loadout, saved under a name.</summary>
partial class EducationData
{
    public event Action<HeroSuitSettingData, EquipmentInstance>? equipEquipmentToSuitSettingAction;

    public event Action<HeroSuitSettingData, EquipmentInstance>? unequipEquipmentFromSuitSettingAction;

    /// <param name="instance">The new piece; null only empties the slot.</param>
    public void setSuitSettingSlot(HeroData heroData, HeroSuitSettingData setting, int slotId, EquipmentInstance? instance)
    {
        var old = setting.getInstance(slotId);
        if (old == instance)
            return;

        if (old != null)
        {
            setting.removeEquipment(old);
            unequipEquipmentFromSuitSettingAction?.Invoke(setting, old);
        }

        if (instance != null)
        {
            setting.addEquipment(slotId, instance);
            // The smith and a recipe for which it was chosen before would use it up without a question.
            instance.beSelectedSmithMaterials.Clear();
            foreach (var slot in instance.mergeMaterialDatas.Keys.ToList())
                removeEquipMergeDataInstance(slot, instance);
            equipEquipmentToSuitSettingAction?.Invoke(setting, instance);
        }

        saveHero();
        saveEquipment();
    }

    /// <summary>Whether the game may choose the piece by itself to use it up. The player can also take favourites and what his presets name.</summary>
    public bool IsToSpare(EquipmentInstance piece) =>
        piece is { deleted: false, isProtected: false, equiped: false, equipmentData.favor: false } && PresetWith(piece) == null;

    /// <summary>The first preset that names the piece; null if none does.</summary>
    public HeroSuitSettingData? PresetWith(EquipmentInstance piece) => heroData.suitList.SelectMany(static suit => suit.suitSettingList)
        .FirstOrDefault(preset => preset.equipments.ContainsValue(piece));

    public void clearSuitSetting(HeroSuitSettingData setting)
    {
        foreach (var slot in EquipmentSlot.EquipSlotList)
            setSuitSettingSlot(heroData, setting, slot, null);
    }

    public void saveSuitToSuitSetting(HeroSuitData suit, HeroSuitSettingData setting)
    {
        foreach (var slot in EquipmentSlot.EquipSlotList)
            setSuitSettingSlot(heroData, setting, slot, suit.getInstance(slot));
    }

    private void startHero() => Scope.Listen(this, it => it.removeEquipmentInstanceEvent += heroOnRemoveEquipmentInstnace);

    private void heroOnRemoveEquipmentInstnace(EquipmentInstance removed)
    {
        foreach (var setting in heroData.suitList.SelectMany(static suit => suit.suitSettingList))
        {
            if (setting.getInstance(removed.config.type) == removed)
                setSuitSettingSlot(heroData, setting, removed.config.type, null);
        }
    }
}
