using Game.Core;
using Game.Data;

namespace Game.Meta.Equipments;

/// <summary>Pieces that do more when they are worn together.</summary>
public sealed class EquipmentSuitDataHandler
    : SimpleDataHandler<EquipmentSuitConfigRoot, EquipmentSuitDataRoot, EquipmentSuitDataHandler>
{
    public override string module => "equipmentSuit";
}

// TODO: equipment - sets
public sealed class EquipmentSuitConfigRoot : NSConfigObject;

public sealed class EquipmentSuitDataRoot : UnitSimpleData<EquipmentSuitConfigRoot>;
