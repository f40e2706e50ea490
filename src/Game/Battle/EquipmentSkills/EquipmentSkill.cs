namespace Game.Battle.EquipmentSkills;

/// <summary>A skill that comes with what the hero wears.</summary>
// TODO: skills of equipment
public partial class EquipmentSkill : SkillInterval
{
    /// <summary>Of several that are ready, the one with the highest is next.</summary>
    public int skillOrder { get; init; }

    /// <summary>One of <see cref="EquipmentSkillStatus"/>.</summary>
    public int status { get; set; }

    /// <summary>The hero stood where it was about to hurt when it began.</summary>
    public bool sourceUnitInWarning { get; set; }
}
