namespace Game.Social;

/// <summary>The score boards of events.</summary>
public sealed class ScoreRankDataHandler : SimpleDataHandler<ScoreRankConfigRoot, ScoreRankDataRoot, ScoreRankDataHandler>
{
    public override string module => "scoreRank";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class ScoreRankConfigRoot : SimpleConfigRoot<ScoreRankConfig>;

public sealed partial class ScoreRankConfig : EventBoardConfig
{
    /// <summary>Names the board in every call.</summary>
    [Read] public string key { get; private set; } = "";

    protected override IReadOnlyList<RankRuleConfig> ReadRules(Dictionary<string, object?>? parameters) =>
        parameters.objectListValue<ScoreRankRuleConfig>("rule");
}

/// <summary>Without an end it applies to every place from its first on.</summary>
public sealed class ScoreRankRuleConfig : RankRuleConfig
{
    protected override int DefaultEnd => -1;
}

public sealed class ScoreRankDataRoot : SimpleDataRoot<ScoreRankConfig, ScoreRankData, ScoreRankConfigRoot>;

public sealed class ScoreRankData : EventBoardData<ScoreRankConfig>
{
    public string? boardKey => config?.key;
}
