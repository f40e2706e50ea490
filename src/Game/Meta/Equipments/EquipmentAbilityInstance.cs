namespace Game.Meta.Equipments;

/// <summary>An ability of a piece of equipment.</summary>
// TODO: equipment
public partial class EquipmentAbilityInstance;
