namespace Game.Events;

/// <summary>How the sixteen tiles of one lap are dealt.</summary>
public sealed partial class HDDiceMapConfig : NSConfigObject
{
    [Read] public int eventCount { get; private set; }

    /// <summary>The id of the pool for the featured tiles.</summary>
    [Read] public int rewardPool { get; private set; }

    [Read] public int rewardCount { get; private set; }

    [Read] public int defaultPool { get; private set; }

    public HDDiceRewardPoolConfig? rewardPoolConfig { get; private set; }

    public HDDiceRewardPoolConfig? defaultPoolConfig { get; private set; }

    public void reload(HDContentConfig content) => (rewardPoolConfig, defaultPoolConfig) =
        (content.diceRewardPool.GetValueOrDefault(rewardPool), content.diceRewardPool.GetValueOrDefault(defaultPool));
}

/// <summary>A pool of rewards for tiles, by their ids.</summary>
public sealed partial class HDDiceRewardPoolConfig : NSConfigObject
{
    [Read] public List<int> list { get; private set; } = [];

    public List<HDDiceRewardConfig?> listConfig { get; private set; } = [];

    public void reload(HDContentConfig content) => listConfig = list.ConvertAll(one => content.diceReward.GetValueOrDefault(one));
}

/// <summary>The reward of a tile, or the costumes in a pool.</summary>
public sealed partial class HDDiceRewardConfig : NSConfigObject
{
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    [Read] public bool canDoubleAds { get; private set; }
}

/// <summary>A resource whose amount on tiles grows with the player's best stage.</summary>
public sealed partial class HDDiceRewardByStageConfig : NSConfigObject
{
    [Read] public string key { get; private set; } = "";

    /// <summary>Ascending by stage.</summary>
    [Read] public List<HDDiceStageRewardConfig> rewards { get; private set; } = [];

    /// <summary>A stage below the first row counts as that row.</summary>
    public SimpleRewardConfig getRewardByStage(int stage, double rate)
    {
        var row = rewards.TakeWhile(one => one.startWave <= stage).LastOrDefault() ?? rewards.FirstOrDefault();
        return new SimpleRewardConfig(key, null) { count = (row?.count ?? 1) * rate };
    }
}

public sealed partial class HDDiceStageRewardConfig : NSConfigObject
{
    [Read] public int startWave { get; private set; }

    [Read] public int count { get; private set; }
}
