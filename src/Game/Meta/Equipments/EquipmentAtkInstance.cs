namespace Game.Meta.Equipments;

/// <summary>The attack of a weapon.</summary>
// TODO: equipment
public partial class EquipmentAtkInstance;
