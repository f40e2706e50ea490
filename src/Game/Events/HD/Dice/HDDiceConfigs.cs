namespace Game.Events;

/// <summary>How the sixteen tiles of one lap are dealt.</summary>
public sealed class HDDiceMapConfig : NSConfigObject
{
    public int eventCount { get; private set; }

    /// <summary>The id of the pool for the featured tiles.</summary>
    public int rewardPool { get; private set; }

    public int rewardCount { get; private set; }

    public int defaultPool { get; private set; }

    public HDDiceRewardPoolConfig? rewardPoolConfig { get; private set; }

    public HDDiceRewardPoolConfig? defaultPoolConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (eventCount, rewardCount) = (parameters.intValue("eventCount"), parameters.intValue("rewardCount"));
        (rewardPool, defaultPool) = (parameters.intValue("rewardPool"), parameters.intValue("defaultPool"));
    }

    public void reload(HDContentConfig content) => (rewardPoolConfig, defaultPoolConfig) =
        (content.diceRewardPool.GetValueOrDefault(rewardPool), content.diceRewardPool.GetValueOrDefault(defaultPool));
}

/// <summary>A pool of rewards for tiles, by their ids.</summary>
public sealed class HDDiceRewardPoolConfig : NSConfigObject
{
    public List<int> list { get; private set; } = [];

    public List<HDDiceRewardConfig?> listConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        list = parameters.intListValue("list");
    }

    public void reload(HDContentConfig content) => listConfig = list.ConvertAll(one => content.diceReward.GetValueOrDefault(one));
}

/// <summary>The reward of a tile, or the costumes in a pool.</summary>
public sealed class HDDiceRewardConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    public bool canDoubleAds { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (reward, canDoubleAds) = (parameters.objectValue<SimpleRewardListConfig>("reward"), parameters.boolValue("canDoubleAds"));
    }
}

/// <summary>A resource whose amount on tiles grows with the player's best stage.</summary>
public sealed class HDDiceRewardByStageConfig : NSConfigObject
{
    public string key { get; private set; } = "";

    /// <summary>Ascending by stage.</summary>
    public List<HDDiceStageRewardConfig> rewards { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (key, rewards) = (parameters.stringValue("key", "")!, parameters.objectListValue<HDDiceStageRewardConfig>("rewards"));
    }

    /// <summary>A stage below the first row counts as that row.</summary>
    public SimpleRewardConfig getRewardByStage(int stage, double rate)
    {
        var row = rewards.TakeWhile(one => one.startWave <= stage).LastOrDefault() ?? rewards.FirstOrDefault();
        return new SimpleRewardConfig(key, null) { count = (row?.count ?? 1) * rate };
    }
}

public sealed class HDDiceStageRewardConfig : NSConfigObject
{
    public int startWave { get; private set; }

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (startWave, count) = (parameters.intValue("startWave"), parameters.intValue("count"));
}
