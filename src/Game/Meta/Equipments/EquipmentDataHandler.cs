namespace Game.Meta;

/// <summary>Weapons and gear.</summary>
public sealed class EquipmentDataHandler : SimpleDataHandler<EquipmentConfigRoot, EquipmentDataRoot, EquipmentDataHandler>
{
    public override string module => "equipment";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
