using Google.Protobuf.Collections;

namespace Game.Events;

partial class RaceHDConfigRoot : ISimpleProtobufConfigRoot<RaceHDConfig>
{
    public MapField<int, RaceHDConfig> configs => Config;

    public RaceHDConfig? getConfig(int id) => Config.GetValueOrDefault(id);

    /// <summary>Takes each race's id from its key, whatever the entry itself says.</summary>
    public void reload()
    {
        foreach (var (id, race) in configs)
        {
            race.Id = id;
            race.reload();
        }
    }
}

partial class RaceHDConfig
{
    public string name => Name;
    public int unlockId => UnlockId;
    public int open => OpenId;
    public RepeatedField<RaceHDRankConfig> rank => Rank;

    /// <summary>The gems for a place. Where bands overlap, the earlier one holds.</summary>
    public RaceHDRankConfig? getRankConfig(int no) => Rank.FirstOrDefault(band => band.BeginLevel <= no && no <= band.EndLevel);

    public void reload()
    {
        Rank.Reload(static (_, band) => band.reload());
        WeekReward.Reload(static (id, table) => table.reload(id));
        StageReward?.reload();
    }
}

partial class RaceHDRankConfig
{
    public int beginLevel => BeginLevel;
    public int endLevel => EndLevel;

    /// <summary>The fewest gems that can be drawn.</summary>
    public double minCount { get; private set; }

    public double maxCount { get; private set; }

    /// <summary>The reward as shown beforehand, with the fewest gems.</summary>
    public SimpleRewardListConfig rewards { get; private set; } = [];

    public void reload()
    {
        Reward.Reload(static (_, range) => range.reload());
        minCount = Reward.Select(static range => range.Min).DefaultIfEmpty().Min();
        maxCount = Reward.Select(static range => range.Max).DefaultIfEmpty().Max();
        rewards = [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, minCount)];
    }
}

partial class RaceHDRankRewardConfig : NSWeightObject
{
    public void reload() => weight = Weight;
}

partial class RaceHDWeekRewardConfig
{
    public int id { get; private set; }

    public RaceHDWeekSingleRewardConfig? getRewardConfig(int no) =>
        Reward.FirstOrDefault(band => band.BeginLevel <= no && no <= band.EndLevel);

    public void reload(int key)
    {
        id = key;
        Reward.Reload(static (_, band) => band.reload());
    }
}

partial class RaceHDWeekSingleRewardConfig
{
    public int beginLevel => BeginLevel;
    public int endLevel => EndLevel;

    public SimpleRewardListConfig reward { get; private set; } = [];

    public void reload() => reward = Reward.ToRewards();
}

partial class RaceHDCycleConfig
{
    public RaceHDCycleListConfig weekReward => WeekReward;
}

partial class RaceHDCycleListConfig
{
    public RepeatedField<int> list => List;
    public int open => Open;
}

partial class RaceHDStageRewardListConfig
{
    public MapField<int, RaceHDStageRewardConfig> reward => Reward;

    public void reload() => Reward.Reload(static (id, milestone) => milestone.reload(id));
}

partial class RaceHDStageRewardConfig
{
    public int id { get; private set; }

    /// <summary>The number of races that must be won.</summary>
    public int count => Count;

    public SimpleRewardListConfig reward { get; private set; } = [];

    public void reload(int key) => (id, reward) = (key, Reward.ToRewards());
}
