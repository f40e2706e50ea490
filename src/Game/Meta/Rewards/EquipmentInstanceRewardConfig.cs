namespace Game.Meta;

/// <summary>Shows a piece of equipment after it has been taken back to its beginnings.</summary>
public sealed class EquipmentInstanceRewardConfig : SimpleRewardConfig
{
    public EquipmentInstanceRewardConfig() { }

    /// <summary>As it is now.</summary>
    public EquipmentInstanceRewardConfig(EquipmentInstance instance) : base(SimpleRewardType.EquipmentInstance, instance.config.id, 1) =>
        this.instance = instance;

    public EquipmentInstance? instance { get; set; }

    public override EquipmentInstance? equipmentInstance => instance;

    public int quality { get; set; } = -1;

    public int level { get; set; }

    public int smithLevel { get; set; } = -1;
}
