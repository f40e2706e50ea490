namespace Game.Events;

/// <summary>A live event with tasks for the evening.</summary>
public sealed class YWHDDataHandler : SimpleDataHandler<YWHDConfigRoot, YWHDDataRoot, YWHDDataHandler>
{
    public override string module => "ywhd";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class YWHDConfigRoot : NSConfigObject;

public sealed class YWHDDataRoot : UnitSimpleData<YWHDConfigRoot>;
