namespace Game.Store;

/// <summary>Which of them have been opened here.</summary>
public sealed class ClrOrderDataHandler : SimpleDataHandler<ClrOrderConfigRoot, ClrOrderDataRoot, ClrOrderDataHandler>
{
    public override string module => "clrOrder";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: purchases - orders of the server
public sealed class ClrOrderConfigRoot : NSConfigObject;

public sealed class ClrOrderDataRoot : UnitSimpleData<ClrOrderConfigRoot>;
