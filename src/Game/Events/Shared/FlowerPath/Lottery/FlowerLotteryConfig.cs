using Google.Protobuf.Collections;

namespace Game.Events;

/// <summary>The path of a flower path event, and the rewards for how far the player has walked on it in all.</summary>
public abstract class FlowerLotteryConfig
{
    public interface IFields
    {
        MapField<string, bool> WindowDefaultHidePreferences { get; }
    }

    public abstract FlowerTreeConfig treeConfig { get; }

    /// <summary>The rewards for all stops that the player has taken in the run.</summary>
    public abstract MilestoneTable completionRewardConfig { get; }

    /// <summary>By claim mode: whether a claim needs no confirmation, until the player chooses himself.</summary>
    public MapField<string, bool> windowDefaultHidePreferences => ((IFields)this).WindowDefaultHidePreferences;

    public void reload()
    {
        treeConfig?.reload();
        ReloadMilestones();
    }

    protected abstract void ReloadMilestones();
}

/// <summary>The stops of the path in their order, the gifts that end a round, and the bags from which both draw their prizes.</summary>
public abstract class FlowerTreeConfig
{
    public Dictionary<int, LotteryPoolConfig> rewardPools { get; } = [];

    /// <summary>The stop at index i lies at location i + 1.</summary>
    public List<LotteryNodeConfig> Stops { get; } = [];

    public List<LotteryNodeConfig> exitGiftNodes { get; } = [];

    public abstract void reload();

    protected void Reload<TPool, TNode>(MapField<int, TPool> pools, RepeatedField<TNode> stops, RepeatedField<TNode> gifts)
        where TPool : LotteryPoolConfig
        where TNode : LotteryNodeConfig
    {
        rewardPools.Clear();
        foreach (var (id, pool) in pools)
        {
            pool.reload(id);
            rewardPools[id] = pool;
        }

        Number(Stops, stops);
        Number(exitGiftNodes, gifts);

        void Number(List<LotteryNodeConfig> nodes, RepeatedField<TNode> read)
        {
            read.Reload((place, node) => node.reload(place, pools));
            nodes.Clear();
            nodes.AddRange(read);
        }
    }
}

/// <summary>A stop on the path, or a gift with which the player leaves it.</summary>
public abstract class LotteryNodeConfig : NSConfigObject
{
    public interface IFields
    {
        string Name { get; }
        int Location { get; }
        string Type { get; }
        RepeatedField<int> RewardPoolIds { get; }
    }

    public const string ExitGiftType = "exitGift";

    public string name => Fields.Name;

    /// <summary>A stop's place on the path, from 1. For a gift, the number of stops that lead to it.</summary>
    public int location => Fields.Location;

    public string type => Fields.Type;

    /// <summary>The bags from which the node draws its prizes, one from each; a bag may be listed twice.</summary>
    public List<LotteryPoolConfig> rewardPools { get; private set; } = [];

    public bool isExitGift => type == ExitGiftType;

    private IFields Fields => (IFields)this;

    public void reload<TPool>(int id, MapField<int, TPool> pools) where TPool : LotteryPoolConfig
    {
        this.id = id;
        rewardPools = [.. pools.Pick(Fields.RewardPoolIds)];
    }
}
