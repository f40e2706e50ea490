namespace Game.Meta.Rewards;

/// <summary>What the player got a reward for. The server may close a channel that is abused.</summary>
public sealed partial class RewardChannel(string channel, int id = -1, int iapOrderId = -1, StageRewardData? stageReward = null)
{
    public string channel { get; } = channel;

    public int id { get; } = id;

    public int iapOrderId { get; } = iapOrderId;

    public StageRewardData? stageReward { get; } = stageReward;
}
