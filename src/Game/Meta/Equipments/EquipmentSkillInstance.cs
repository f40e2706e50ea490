namespace Game.Meta.Equipments;

/// <summary>A skill of a weapon.</summary>
// TODO: equipment
public partial class EquipmentSkillInstance
{
    /// <summary>Of the hero's attack, for all of its hits together.</summary>
    public double totalDamageRate { get; set; }

    public string name { get; set; } = "";

    /// <summary>Its place on the screen, from 1.</summary>
    public int order { get; set; }
}
