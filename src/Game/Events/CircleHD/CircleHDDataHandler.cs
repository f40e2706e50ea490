namespace Game.Events;

/// <summary>The coins that are turned over, circle by circle.</summary>
public sealed class CircleHDDataHandler : SimpleDataHandler<CircleHDConfigRoot, CircleHDDataRoot, CircleHDDataHandler>
{
    public override string module => "circleHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class CircleHDDataRoot : SimpleDataRoot<CircleHDConfig, CircleHDData, CircleHDConfigRoot>;
