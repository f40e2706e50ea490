using Google.Protobuf.Collections;

namespace Game.Events;

// YLXX and XMWC are one kind of event under two names: a path of prizes with tasks and two shops beside it. Their messages derive from
// these classes as those of all events do from EventEntries.cs, and keep to themselves only what names their own types.

/// <summary>A bag that the nodes of the path draw their prizes from.</summary>
public abstract class LotteryPoolConfig : NSConfigObject
{
    public interface IFields
    {
        string Rule { get; }
    }

    public bool isSequenceDraw => Rule == "sequence";

    public bool isRandomDraw => Rule == "random";

    private string Rule => ((IFields)this).Rule;

    protected void Reload<TOffer>(int id, MapField<int, TOffer> offers, string lottery) where TOffer : LotteryOfferConfig
    {
        this.id = id;
        if (!isSequenceDraw && !isRandomDraw)
            Log.Error($"{lottery}: Invalid pool rule: {Rule}");
        foreach (var (key, offer) in offers)
            offer.reload(key);
    }
}

/// <summary>A prize in such a bag.</summary>
public abstract class LotteryOfferConfig : NSConfigObject
{
    public interface IFields
    {
        bool HasCount { get; }
        int Count { get; }
        int ResetOpenId { get; }
        ProtobufRewardListConfig ProtoReward { get; }
        string Name { get; }
    }

    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>How often it may be offered; -1 for no limit.</summary>
    public int count => Fields.HasCount ? Fields.Count : -1;

    /// <summary>The schedule with whose periods it may be offered again; 0 for none.</summary>
    public int resetOfferCountOpenId => Fields.ResetOpenId;

    private IFields Fields => (IFields)this;

    public void reload(int id)
    {
        this.id = id;
        reward = Fields.ProtoReward.ToRewards().Named(Fields.Name);
    }
}

/// <summary>A stop on the path, or a gift with which the player leaves it.</summary>
public abstract class LotteryNodeConfig<TPool> : NSConfigObject
{
    public interface IFields
    {
        string Type { get; }
        RepeatedField<int> RewardPoolIds { get; }
    }

    public const string ExitGiftType = "exitGift";

    public List<TPool> rewardPools { get; private set; } = [];

    public bool isExitGift => ((IFields)this).Type == ExitGiftType;

    public void reload(int id, MapField<int, TPool> pools)
    {
        this.id = id;
        rewardPools = pools.Pick(((IFields)this).RewardPoolIds);
    }
}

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
