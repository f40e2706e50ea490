namespace Game.Events;

/// <summary>Trials that are open for some days.</summary>
public sealed class TrialHDDataHandler : SimpleDataHandler<TrialHDConfigRoot, TrialHDDataRoot, TrialHDDataHandler>
{
    public override string module => "trialHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class TrialHDConfigRoot : NSConfigObject;

public sealed class TrialHDDataRoot : UnitSimpleData<TrialHDConfigRoot>;
