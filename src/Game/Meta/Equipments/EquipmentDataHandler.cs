namespace Game.Meta;

/// <summary>Loads and holds the equipment configuration and the player's equipment.</summary>
public sealed class EquipmentDataHandler : SimpleDataHandler<EquipmentConfigRoot, EquipmentDataRoot, EquipmentDataHandler>
{
    public override string module => "equipment";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
