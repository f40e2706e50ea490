using Game.Core;
using Game.Data;

namespace Game.Meta.Abilities;

/// <summary>What the hero can take on in runs with choices.</summary>
public sealed class AbilityDataHandler : SimpleDataHandler<AbilityConfigRoot, AbilityDataRoot, AbilityDataHandler>
{
    public override string module => "ability";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: abilities
public sealed class AbilityConfigRoot : NSConfigObject;

public sealed class AbilityDataRoot : UnitSimpleData<AbilityConfigRoot>;
