/*
 * Ties the configuration root and data root of the "trialHDRank" module together through
 * SimpleDataHandler; neither root adds members of its own.
 */
namespace Game.Events;

/// <summary>Who is best at them.</summary>
public sealed class TrialHDRankDataHandler : SimpleDataHandler<TrialHDRankConfigRoot, TrialHDRankDataRoot, TrialHDRankDataHandler>
{
    public override string module => "trialHDRank";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class TrialHDRankConfigRoot : NSConfigObject;

public sealed class TrialHDRankDataRoot : UnitSimpleData<TrialHDRankConfigRoot>;
