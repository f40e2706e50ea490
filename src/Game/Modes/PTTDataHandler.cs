using Game.Core;
using Game.Data;

namespace Game.Modes;

/// <summary>The themes of the arena, one after another.</summary>
public sealed class PTTDataHandler : SimpleDataHandler<PTTConfigRoot, PTTDataRoot, PTTDataHandler>
{
    public override string module => "ptt";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: arena
public sealed class PTTConfigRoot : NSConfigObject;

public sealed class PTTDataRoot : UnitSimpleData<PTTConfigRoot>;
