using Game.Meta.Rewards;

namespace Game.State;

/// <summary>What the stages of the main line give once.</summary>
// TODO: stage rewards
public partial class EducationData
{
    /// <summary>The first one that waits for the player at a stage.</summary>
    /// <param name="triggerType">One of <see cref="StageRewardTriggerType"/>.</param>
    public StageRewardData? getFirstUnclaimedStageReward(int stage, int triggerType) => stageRewards.Find(reward => !reward.claimed);

    public void setStageRewardClaimed(StageRewardData? reward, int optionId = -1)
    {
        if (reward != null)
            reward.claimed = true;
    }

    public void setStageRewardRedPoint() { }

    /// <summary>For tests.</summary>
    internal List<StageRewardData> stageRewards { get; } = [];
}
