namespace EducationUI;

/// <summary>Checks whether the server has closed a reward channel, which it may do at any time.</summary>
public partial class EducationNode
{
    public RewardChannelRequestObj? rewardChannelRequestObj { get; private set; }

    /// <summary>Whether the channel is closed. If so, tells the player.</summary>
    /// <param name="channel">One of <see cref="RewardChannel"/>.</param>
    public bool checkRewardChannelFobbiden(string channel)
    {
        if (!mainData.isChannelForbidden(channel))
            return false;

        rewardChannelFobbiden(channel);
        return true;
    }

    public void rewardChannelFobbiden(string channel) => Toast.Show("{0}暂时无法使用", RewardChannel.GetChannelName(channel));

    private void startRewardChannel()
    {
        rewardChannelRequestObj = new RewardChannelRequestObj { mainNode = this };
        rewardChannelRequestObj.start();
        Scope.Defer(rewardChannelRequestObj.stop);
        Scope.EveryFrame(rewardChannelRequestObj.update);
    }
}
