namespace Game.Events;

/// <summary>Rewards for stages, for those who bought them.</summary>
public sealed class BountyDataHandler : SimpleDataHandler<BountyConfigRoot, BountyDataRoot, BountyDataHandler>
{
    public override string module => "bounty";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
