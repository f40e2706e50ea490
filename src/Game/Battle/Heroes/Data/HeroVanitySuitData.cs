namespace Game.Battle;

/// <summary>What the hero wears for its looks, with one kind of weapon.</summary>
public sealed class HeroVanitySuitData : UnitSimpleData<HeroVanitySuitConfig>
{
    private const string Worn = "vanity";

    /// <summary>By their slots.</summary>
    public Dictionary<int, VanityData> vanities { get; } = [];

    public VanityData? weapon => getVanity(EquipmentSlot.Weapon);

    public VanityData? skin => getVanity(EquipmentSlot.Skin);

    public VanityData? getVanity(int slotId) => vanities.GetValueOrDefault(slotId);

    /// <summary>Whoever calls has taken off what was there.</summary>
    public bool addVanity(VanityData vanityData, bool setEquip)
    {
        vanities[vanityData.slotId] = vanityData;
        if (setEquip)
            vanityData.equip();
        return true;
    }

    public bool removeVanity(VanityData vanityData)
    {
        if (getVanity(vanityData.slotId) != vanityData)
            return false;

        vanities.Remove(vanityData.slotId);
        vanityData.unequip();
        return true;
    }

    /// <summary>The same costumes in slots of its own, to try something on.</summary>
    public HeroVanitySuitData shadowCopy()
    {
        var copy = new HeroVanitySuitData();
        copy.reloadByConfig(config);
        foreach (var costume in vanities.Values)
            copy.addVanity(costume, setEquip: false);
        return copy;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData[Worn] = vanities.ToDictionary(
            static slot => ObjectConvert.toString(slot.Key, ""), static object? (slot) => slot.Value.id);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        // It goes by the place where it is filed: those that were moved there still carry their old number.
        id = config.id;
        foreach (var (slot, vanityId) in parameters.intDictValue(Worn))
        {
            if (VanityDataHandler.Instance.dataRoot?.getData(vanityId) is not { } costume)
                continue;

            vanities[slot] = costume;
            costume.equiped = true;
        }
    }
}
