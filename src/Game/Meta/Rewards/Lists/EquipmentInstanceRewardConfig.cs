namespace Game.Meta;

/// <summary>Shows a piece of equipment after a reset. The player doesn't get it.</summary>
public sealed class EquipmentInstanceRewardConfig : SimpleRewardConfig
{
    public EquipmentInstanceRewardConfig() { }

    /// <summary>Shows the piece with its present level and stars.</summary>
    public EquipmentInstanceRewardConfig(EquipmentInstance instance) : base(SimpleRewardType.EquipmentInstance, instance.config.id, 1) =>
        this.instance = instance;

    public EquipmentInstance? instance { get; set; }

    public override EquipmentInstance? equipmentInstance => instance;

    public int quality { get; set; } = -1;

    public int level { get; set; }

    public int smithLevel { get; set; } = -1;
}
