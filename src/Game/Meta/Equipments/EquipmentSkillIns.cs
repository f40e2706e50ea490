namespace Game.Meta.Equipments;

/// <summary>A skill of the weapon that the hero fights with.</summary>
// TODO: equipment
public partial class EquipmentSkillIns
{
    public required EquipmentSkillInstance instance { get; init; }

    public required EquipmentSkillConfig config { get; init; }

    public required EquipmentIns equipmentIns { get; init; }
}
