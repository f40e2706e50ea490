namespace Game.Events;

/// <summary>A reward for the number of stops taken.</summary>
public abstract class LotteryMilestoneConfig : MilestoneConfig
{
    public new interface IFields : MilestoneConfig.IFields
    {
        ProtobufRewardListConfig ProtoReward { get; }
    }

    public override void reload(int id)
    {
        this.id = id;
        reward = ((IFields)this).ProtoReward.ToRewards();
    }
}
