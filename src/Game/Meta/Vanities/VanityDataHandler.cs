using Game.Core;
using Game.Data;

namespace Game.Meta.Vanities;

/// <summary>Costumes.</summary>
public sealed class VanityDataHandler : SimpleDataHandler<VanityConfigRoot, VanityDataRoot, VanityDataHandler>
{
    public override string module => "vanity";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: costumes
public sealed class VanityConfigRoot : NSConfigObject;

public sealed class VanityDataRoot : UnitSimpleData<VanityConfigRoot>;
