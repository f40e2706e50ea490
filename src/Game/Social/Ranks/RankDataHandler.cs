namespace Game.Social;

/// <summary>The main boards.</summary>
public sealed class RankDataHandler : SimpleDataHandler<RankConfigRoot, RankDataRoot, RankDataHandler>
{
    public override string module => "rank";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
