namespace Game.Battle;

/// <summary>Items by slot: what the current and the stored loadouts have in common.</summary>
public abstract class WornSuitData<TConfig> : UnitSimpleData<TConfig>
{
    private const string Worn = "equipment";

    /// <summary>The items, by slot.</summary>
    public Dictionary<int, EquipmentInstance> equipments { get; private set; } = null!;

    public EquipmentInstance? weapon { get; private set; }

    public override void initialize()
    {
        base.initialize();
        equipments = [];
    }

    public EquipmentInstance? getInstance(int slotId) => equipments.GetValueOrDefault(slotId);

    public bool existInstance(int slotId) => equipments.ContainsKey(slotId);

    /// <summary>Sets the weapon without its slot, to display another player's equipment.</summary>
    public void setWeapon(EquipmentInstance? instance) => weapon = instance;

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        equipments = WornEquipments.Load(parameters.dictionaryValue(Worn));
    }

    protected override void updateValue()
    {
        base.updateValue();
        OnWornChanged();
    }

    protected void OnWornChanged()
    {
        cacheData[Worn] = WornEquipments.Save(equipments);
        weapon = getInstance(EquipmentSlot.Weapon);
    }
}
