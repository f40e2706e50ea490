namespace Game.Battle.EquipmentSkills;

/// <summary>A skill that comes with what the hero wears.</summary>
// TODO: skills of equipment
public partial class EquipmentSkill
{
    public int skillOrder { get; init; }
}
