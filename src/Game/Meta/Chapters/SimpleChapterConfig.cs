namespace Game.Meta;

/// <summary>Common base of the main chapter and the chapters of trials.</summary>
public partial class SimpleChapterConfig : NSConfigObject, ISimpleChapterConfig
{
    /// <summary>Higher than any stage.</summary>
    private const int NoLimit = 0x7F7F7F7F;

    [Read] public string? name { get; private set; }

    public string localizedName => LocalizedUtils.StringForKey(name);

    /// <summary>The energy that a battle costs.</summary>
    [Read] public int energy { get; private set; }

    [Read] public int stageLimit { get; private set; } = NoLimit;

    /// <summary>Whether a passed chapter starts again from its first stage.</summary>
    [Read] public bool needResetWhenPass { get; private set; } = true;

    /// <summary>The reward for passing the chapter for the first time.</summary>
    public SimpleRewardListConfig firstReward { get; private set; } = new();

    public SimpleRewardListConfig reward { get; private set; } = new();

    /// <summary>Further rewards, from which trials draw.</summary>
    public SimpleRewardListConfig reward2 { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        firstReward = new SimpleRewardListConfig(parameters?.GetValueOrDefault("firstReward"));
        reward = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward"));
        reward2 = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward2"));
    }
}
