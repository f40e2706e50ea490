namespace Game.Events;

/// <summary>The trials of events in which the player lasts against a boss for a score.</summary>
public sealed class TrialHDDataHandler : SimpleDataHandler<TrialHDConfigRoot, TrialHDDataRoot, TrialHDDataHandler>
{
    public override string module => EduModule.TrialHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class TrialHDConfigRoot : SimpleConfigRoot<TrialHDConfig>;

public sealed class TrialHDDataRoot : SimpleDataRoot<TrialHDConfig, TrialHDData, TrialHDConfigRoot>;
