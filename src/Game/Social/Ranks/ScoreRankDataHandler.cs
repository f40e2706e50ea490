namespace Game.Social;

/// <summary>Who has the highest score.</summary>
public sealed class ScoreRankDataHandler : SimpleDataHandler<ScoreRankConfigRoot, ScoreRankDataRoot, ScoreRankDataHandler>
{
    public override string module => "scoreRank";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: event boards
public sealed class ScoreRankConfigRoot : NSConfigObject;

public sealed class ScoreRankDataRoot : UnitSimpleData<ScoreRankConfigRoot>;
