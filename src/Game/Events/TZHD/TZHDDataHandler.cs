namespace Game.Events;

/// <summary>A live event with a list of challenges.</summary>
public sealed class TZHDDataHandler : SimpleDataHandler<TZHDConfig, TZHDData, TZHDDataHandler>
{
    public override string module => "tzhd";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class TZHDConfig : NSConfigObject;

public sealed class TZHDData : UnitSimpleData<TZHDConfig>;
