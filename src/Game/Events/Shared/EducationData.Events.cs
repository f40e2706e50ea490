namespace Game.State;

partial class EducationData
{
    public RewardChannel JXHLRewardChannel => new(RewardChannel.JXHL); // TODO: JXHL - belongs to its own file
}
