using Game.Meta.Equipments;

namespace Game.Battle.Heroes;

// TODO: hero
public partial class Hero : HealthUnit
{
    public override string unitType => "Hero";

    /// <summary>What the hero fights with now.</summary>
    public EquipmentInstance? curWeaponData { get; set; }
}
