using Game.Core;
using Game.Data;

namespace Game.Meta.Rewards;

/// <summary>Everything that is counted: gold, gems, keys, chips.</summary>
public sealed class ResourceDataHandler : SimpleDataHandler<ResourceConfigRoot, ResourceDataRoot, ResourceDataHandler>
{
    public override string module => "resource";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: resources
public sealed class ResourceConfigRoot : NSConfigObject;

public sealed class ResourceDataRoot : UnitSimpleData<ResourceConfigRoot>;
