namespace Game.Events;

/// <summary>The event with the long trial, for which the player learns abilities between two attempts.</summary>
public sealed class TDSHDDataHandler : SimpleDataHandler<TDSHDConfigRoot, TDSHDDataRoot, TDSHDDataHandler>
{
    public override string module => EduModule.TDSHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class TDSHDConfigRoot : SimpleConfigRoot<TDSHDConfig>;

public sealed class TDSHDConfig : EventTrialConfig;

public sealed class TDSHDDataRoot : SimpleDataRoot<TDSHDConfig, TDSHDData, TDSHDConfigRoot>;
