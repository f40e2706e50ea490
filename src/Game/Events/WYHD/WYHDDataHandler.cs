namespace Game.Events;

/// <summary>A live event with a draw board.</summary>
public sealed class WYHDDataHandler : SimpleDataHandler<WYHDConfig, WYHDData, WYHDDataHandler>
{
    public override string module => "WYHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class WYHDConfig : NSConfigObject;

public sealed class WYHDData : UnitSimpleData<WYHDConfig>;
