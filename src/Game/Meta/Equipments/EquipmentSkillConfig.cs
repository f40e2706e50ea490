namespace Game.Meta.Equipments;

// TODO: equipment
public partial class EquipmentSkillConfig
{
    /// <summary>Mastery of the weapon that it takes.</summary>
    public int unlockLevel { get; init; }

    /// <summary>What a skill that is never used adds to the attack.</summary>
    public double value { get; init; }
}
