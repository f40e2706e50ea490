namespace Game.State;

/// <summary>The rewards for an event's totals of points.</summary>
partial class EducationData
{
    /// <returns>The rewards given; empty for a stage that is locked or claimed.</returns>
    public SimpleRewardListConfig claimStageReward(HDStageData stage, HDData hd) =>
        stage.claim() ? GiveOfEvent(hd, stage.config.reward.deepCopy()) : [];
}
