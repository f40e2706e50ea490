namespace Game.Meta;

/// <summary>Holds the reward channels that the server has closed.</summary>
public sealed class RewardChannelDataHandler : SimpleDataHandler<RewardChannelConfig, RewardChannelData, RewardChannelDataHandler>
{
    public override string module => "rewardChannel";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
