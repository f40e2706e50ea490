namespace Game.Meta;

/// <summary>Sample players have claimed the one-time rewards of the stages that they have won.</summary>
public sealed class StageRewardSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Funds;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        ClaimBefore(player.Stage, hub);
        hub.setStageRewardRedPoint();
        hub.viewStageReward();
    }

    /// <param name="stage">The last stage whose reward is claimed.</param>
    internal static void ClaimBefore(int stage, EducationData hub)
    {
        foreach (var reward in hub.stageRewardDataRoot.dataList)
        {
            if (reward.claimed || reward.config.stageId > stage)
                continue;

            reward.claimStage = reward.config.stageId;
            hub.claimReward(hub.instantiateReward(reward.config.reward, InstantiateRewardFlag.NoEquipTryUse), Channel);
            hub.setStageRewardClaimed(reward);
        }
    }
}
