namespace Game.Meta.Equipments;

/// <summary>A piece of equipment in battle.</summary>
// TODO: equipment
public partial class EquipmentIns
{
    public required EquipmentInstance instance { get; init; }
}
