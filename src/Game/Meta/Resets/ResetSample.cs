namespace Game.Meta;

/// <summary>
/// Sample players have made some resets, the late one as many as it takes to unlock everything. The next reset is possible.
/// </summary>
public sealed class ResetSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Progress;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        while (hub.resetCount < player.Between(2, 8))
        {
            hub.onResetEnd();
            foreach (var entry in hub.lastResetReward.Where(static entry => entry.rewardType == SimpleRewardType.Resource))
                hub.clearTempResource(entry.rewardId);
        }

        hub.decreaseResetCooldown(hub.resetData.remainCooldown);
    }
}
