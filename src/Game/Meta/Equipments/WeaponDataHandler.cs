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
public sealed class WeaponConfigRoot : NSConfigObject
{
    /// <summary>Experience that a weapon gets for all foes of a stage together.</summary>
    public double waveExp { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => waveExp = parameters.doubleValue("waveExp");
}

public sealed class WeaponDataRoot : UnitSimpleData<WeaponConfigRoot>;
