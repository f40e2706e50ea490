namespace Game.Events;

/// <summary>A long way that is open for some days.</summary>
public sealed class TDSHDDataHandler : SimpleDataHandler<TDSHDConfigRoot, TDSHDDataRoot, TDSHDDataHandler>
{
    public override string module => "tdsHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class TDSHDConfigRoot : NSConfigObject;

public sealed class TDSHDDataRoot : UnitSimpleData<TDSHDConfigRoot>;
