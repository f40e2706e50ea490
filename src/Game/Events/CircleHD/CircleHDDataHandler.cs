namespace Game.Events;

/// <summary>A live event in which circles are turned over.</summary>
public sealed class CircleHDDataHandler : SimpleDataHandler<CircleHDConfigRoot, CircleHDDataRoot, CircleHDDataHandler>
{
    public override string module => "circleHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class CircleHDConfigRoot : NSConfigObject;

public sealed class CircleHDDataRoot : UnitSimpleData<CircleHDConfigRoot>;
