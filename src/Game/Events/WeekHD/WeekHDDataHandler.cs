namespace Game.Events;

/// <summary>A boss for a week.</summary>
public sealed class WeekHDDataHandler : SimpleDataHandler<WeekHDConfigRoot, WeekHDDataRoot, WeekHDDataHandler>
{
    public override string module => "weekHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class WeekHDConfigRoot : NSConfigObject;

public sealed class WeekHDDataRoot : UnitSimpleData<WeekHDConfigRoot>;
