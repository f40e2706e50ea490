namespace Game.State;

/// <summary>The events.</summary>
// TODO: events
public partial class EducationData
{
    // Made when they are asked for: a channel remembers its time.
    public static RewardChannel beginnersPackChannel => new(RewardChannel.BeginnersPack);
    public static RewardChannel ChainedGiftRewardChannel => new(RewardChannel.ChainedGiftHD);
}
