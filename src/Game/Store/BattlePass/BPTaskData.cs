namespace Game.Store;

/// <summary>A task of the battle pass. It lasts for the whole season and belongs to no live event.</summary>
public sealed class BPTaskData : ChainedTask
{
    public override string redPointKey => RedPointKey.BattlePassTask + id;

    public override string TabKey => RedPointKey.BattlePassTaskTab;

    public override SimpleRewardConfig Reward => new(SimpleRewardType.Resource, Resource.BPPoint, singleConfig.active);

    protected override bool HasResetTimer => false;

    public override void ClaimThrough(EducationData hub) => hub.claimBPTask(this);
}
