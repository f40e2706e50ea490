namespace Game.Modes;

/// <summary>An additional reward of a won trial for players with a high stage in the main line.</summary>
public sealed partial class TrialStageRewardConfig : NSConfigObject
{
    /// <summary>The first stage that it applies to.</summary>
    [Read] public int stage { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        reward = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward"));
}

/// <summary>A level of a scored trial.</summary>
public sealed partial class TrialScoreRewardConfig : NSConfigObject
{
    /// <summary>The score from which it applies.</summary>
    [Read] public double count { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        reward = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward"));
}

/// <summary>The number of chips that a mystery trial gives, for equipment of one quality.</summary>
public sealed partial class TrialQualityRewardConfig : NSConfigObject
{
    [Read] public int count { get; private set; }

    /// <summary>Amounts for a random choice, instead of <see cref="count"/>.</summary>
    [Read] public List<NSCountConfig> counts { get; private set; } = [];

    /// <summary>Chosen anew each time.</summary>
    public int rewardCount => counts.Count == 0 ? count : counts.getRandomOneByWeight()?.count ?? count;
}
