namespace Game.Events;

/// <summary>The long run of an event, in which the player learns as he goes.</summary>
public sealed class TDSHDDataHandler : SimpleDataHandler<TDSHDConfigRoot, TDSHDDataRoot, TDSHDDataHandler>
{
    public override string module => EduModule.TDSHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class TDSHDConfigRoot : SimpleConfigRoot<TDSHDConfig>;

public sealed class TDSHDConfig : EventTrialConfig;

public sealed class TDSHDDataRoot : SimpleDataRoot<TDSHDConfig, TDSHDData, TDSHDConfigRoot>;
