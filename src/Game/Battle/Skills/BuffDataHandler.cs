using Game.Core;
using Game.Data;

namespace Game.Battle.Skills;

/// <summary>What lasts for a while on a fighter.</summary>
public sealed class BuffDataHandler : SimpleDataHandler<BuffConfigRoot, BuffDataRoot, BuffDataHandler>
{
    public override string module => "buff";
}

// TODO: lasting effects
public sealed class BuffConfigRoot : NSConfigObject;

public sealed class BuffDataRoot : UnitSimpleData<BuffConfigRoot>;
