using Google.Protobuf.Collections;

namespace Game.Events;

/// <summary>A reward for the number of stops taken.</summary>
public abstract class LotteryMilestoneConfig : MilestoneConfig
{
    public new interface IFields : MilestoneConfig.IFields
    {
        ProtobufRewardListConfig ProtoReward { get; }
    }

    public void reload(int id)
    {
        this.id = id;
        reward = ((IFields)this).ProtoReward.ToRewards();
    }
}

/// <summary>Something to get for the event's tickets.</summary>
public abstract class LotteryExchangeCellConfig : NSConfigObject
{
    public interface IFields
    {
        int Id { set; }
        bool HasMaxExchangeCnt { get; }
        int MaxExchangeCnt { get; set; }
        MapField<string, double> Cost { get; }
        MapField<string, double> Reward { get; }
        MapField<string, ProtobufLuckyBoxConfig> LuckyBoxReward { get; }
        string Reset { get; }
        string Name { get; }
    }

    public SimpleRewardListConfig costs { get; private set; } = [];

    public SimpleRewardListConfig rewards { get; private set; } = [];

    /// <summary>One of <see cref="EventResetType"/>.</summary>
    public int resetType => EventResetType.getResetType(Fields.Reset);

    private IFields Fields => (IFields)this;

    public void reload(int id)
    {
        Fields.Id = this.id = id;
        if (!Fields.HasMaxExchangeCnt)
            Fields.MaxExchangeCnt = int.MaxValue;
        costs = Fields.Cost.ToRewards();
        rewards = Fields.Reward.ToRewards(Fields.LuckyBoxReward).Named(Fields.Name);
    }
}
