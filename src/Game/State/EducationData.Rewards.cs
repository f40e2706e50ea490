using Game.Meta.Rewards;

namespace Game.State;

/// <summary>What the player is given.</summary>
// TODO: rewards - giving them
public partial class EducationData
{
    /// <summary>What a list comes to for this player now: chance has its say, and he may own some of it.</summary>
    public SimpleRewardListConfig instantiateReward(SimpleRewardListConfig rawReward) => rawReward;

    /// <param name="temp">Screens add it when it has flown to its place.</param>
    public void claimReward(SimpleRewardListConfig reward, RewardChannel channel, bool temp = false) { }

    public bool isChannelForbidden(string channel) => false;
}
