namespace Game.Social;

/// <summary>Who is best.</summary>
public sealed class RankDataHandler : SimpleDataHandler<RankConfigRoot, RankDataRoot, RankDataHandler>
{
    public override string module => "rank";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
