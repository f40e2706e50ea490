namespace Game.Events;

/// <summary>The bounty: stage rewards for players who have bought it.</summary>
public sealed class BountyDataHandler : SimpleDataHandler<BountyConfigRoot, BountyDataRoot, BountyDataHandler>
{
    public override string module => "bounty";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
