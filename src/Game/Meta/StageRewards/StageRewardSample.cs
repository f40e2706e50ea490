namespace Game.Meta;

/// <summary>Sample players have claimed the one-time rewards of the stages that they have won.</summary>
public sealed class StageRewardSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Funds;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        foreach (var reward in MarkClaimed(player.Stage, hub))
            hub.claimReward(hub.instantiateReward(reward.config.reward, InstantiateRewardFlag.NoEquipTryUse), Channel);
        hub.setStageRewardRedPoint();
        hub.viewStageReward();
    }

    /// <summary>Marks the rewards up to this stage as claimed, without giving them.</summary>
    /// <returns>Those that were not claimed before.</returns>
    internal static List<StageRewardData> MarkClaimed(int stage, EducationData hub)
    {
        var rewards = hub.stageRewardDataRoot.dataList.FindAll(reward => !reward.claimed && reward.config.stageId <= stage);
        foreach (var reward in rewards)
        {
            reward.claimStage = reward.config.stageId;
            hub.setStageRewardClaimed(reward);
        }

        return rewards;
    }
}
