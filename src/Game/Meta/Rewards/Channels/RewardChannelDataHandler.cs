namespace Game.Meta;

/// <summary>For what the player may get rewards, and how much.</summary>
public sealed class RewardChannelDataHandler : SimpleDataHandler<RewardChannelConfig, RewardChannelData, RewardChannelDataHandler>
{
    public override string module => "rewardChannel";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
