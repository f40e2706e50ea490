using Game.Meta.Weapons;

namespace Game.Meta.Equipments;

/// <summary>A piece of equipment that the player owns.</summary>
// TODO: equipment
public partial class EquipmentInstance
{
    public EquipmentSkillInstance? skill1Instance { get; set; }

    public EquipmentSkillInstance? skill2Instance { get; set; }

    public EquipmentSkillInstance? skill3Instance { get; set; }

    /// <summary>The player's mastery of this kind of weapon.</summary>
    public WeaponData? weapon { get; set; }
}
