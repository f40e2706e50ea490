namespace Game.Events;

/// <summary>Who is best in the trials of events.</summary>
public sealed class TrialHDRankDataHandler : SimpleDataHandler<TrialHDRankConfigRoot, TrialHDRankDataRoot, TrialHDRankDataHandler>
{
    public override string module => "trialHDRank";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class TrialHDRankConfigRoot : SimpleConfigRoot<TrialHDRankConfig>;

/// <summary>
/// The board of one trial event. Its id is that of the event in trialHD.json, and names the board in every call to the server.
/// </summary>
public sealed class TrialHDRankConfig : EventBoardConfig
{
    protected override IReadOnlyList<RankRuleConfig> ReadRules(Dictionary<string, object?>? parameters) =>
        parameters.objectListValue<RankRuleConfig>("rule");
}

public sealed class TrialHDRankDataRoot : SimpleDataRoot<TrialHDRankConfig, TrialHDRankData, TrialHDRankConfigRoot>;

public sealed class TrialHDRankData : EventBoardData<TrialHDRankConfig>;
