using Game.Meta.Equipments;

namespace Game.Meta.Rewards;

/// <summary>Shows a piece of equipment after it has been taken back to its beginnings.</summary>
public sealed class EquipmentInstanceRewardConfig : SimpleRewardConfig
{
    public EquipmentInstance? instance { get; set; }

    public int quality { get; set; } = -1;

    public int level { get; set; }

    public int smithLevel { get; set; } = -1;
}
