namespace Game.Events;

/// <summary>A live event with an exchange.</summary>
public sealed class BWHDDataHandler : SimpleDataHandler<BWHDConfig, BWHDData, BWHDDataHandler>
{
    public override string module => "bwhd";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class BWHDConfig : NSConfigObject;

public sealed class BWHDData : UnitSimpleData<BWHDConfig>;
