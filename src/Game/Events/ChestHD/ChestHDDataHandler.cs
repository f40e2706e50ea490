namespace Game.Events;

/// <summary>A live event about chests.</summary>
public sealed class ChestHDDataHandler : SimpleDataHandler<ChestHDConfigRoot, ChestHDDataRoot, ChestHDDataHandler>
{
    public override string module => "chestHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class ChestHDConfigRoot : NSConfigObject;

public sealed class ChestHDDataRoot : UnitSimpleData<ChestHDConfigRoot>;
