namespace Game.Battle;

/// <summary>An ability of what the hero wears.</summary>
// TODO: skills of equipment
public partial class EquipmentAbility : SkillInterval
{
    /// <summary>0 until it is to go.</summary>
    public int removeStatus { get; private set; }

    /// <summary>It goes when these are done.</summary>
    public void deleteLaterBySkills(List<EquipmentSkill> skills) => removeStatus = 1;
}
