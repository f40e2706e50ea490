namespace Game.Meta.Equipments;

/// <summary>What a piece of equipment can be raised to.</summary>
// TODO: equipment
public partial class EquipmentCapInstance;
