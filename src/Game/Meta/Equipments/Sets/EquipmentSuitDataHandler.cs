namespace Game.Meta;

/// <summary>Pieces that do more when they are worn together.</summary>
public sealed class EquipmentSuitDataHandler
    : SimpleDataHandler<EquipmentSuitConfigRoot, EquipmentSuitDataRoot, EquipmentSuitDataHandler>
{
    public override string module => "equipmentSuit";
}
