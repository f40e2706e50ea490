namespace Game.Battle;

/// <summary>The costumes that the hero wears with one weapon category.</summary>
public sealed class HeroVanitySuitData : UnitSimpleData<HeroVanitySuitConfig>
{
    private const string Worn = "vanity";

    /// <summary>The costumes, by slot.</summary>
    public Dictionary<int, VanityData> vanities { get; } = [];

    public VanityData? weapon => getVanity(EquipmentSlot.Weapon);

    public VanityData? skin => getVanity(EquipmentSlot.Skin);

    public VanityData? getVanity(int slotId) => vanities.GetValueOrDefault(slotId);

    /// <summary>Adds a costume. The caller must have removed the one in its slot.</summary>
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

    /// <summary>A copy with the same costumes, to try something on.</summary>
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
        // Uses the number under which the outfit is stored: outfits that were moved still carry their old one.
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
