namespace Game.Meta;

/// <summary>Loads and holds the equipment sets.</summary>
public sealed class EquipmentSuitDataHandler
    : SimpleDataHandler<EquipmentSuitConfigRoot, EquipmentSuitDataRoot, EquipmentSuitDataHandler>
{
    public override string module => "equipmentSuit";
}
