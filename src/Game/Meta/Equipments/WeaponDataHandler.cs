using Game.Core;
using Game.Data;

namespace Game.Meta.Equipments;

/// <summary>The four kinds of weapons: their skills, and how well the hero knows them.</summary>
public sealed class WeaponDataHandler : SimpleDataHandler<WeaponConfigRoot, WeaponDataRoot, WeaponDataHandler>
{
    public override string module => "weapon";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: equipment - weapons
public sealed class WeaponConfigRoot : NSConfigObject;

public sealed class WeaponDataRoot : UnitSimpleData<WeaponConfigRoot>;
