namespace Game.Modes;

/// <summary>What a won trial gives in addition to those who are far in the main line.</summary>
public sealed class TrialStageRewardConfig : NSConfigObject
{
    /// <summary>The first stage it counts for.</summary>
    public int stage { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        stage = parameters.intValue("stage");
        reward = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward"));
    }
}

/// <summary>A step on the ladder of a scored trial.</summary>
public sealed class TrialScoreRewardConfig : NSConfigObject
{
    /// <summary>From where on it holds.</summary>
    public double count { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        count = parameters.doubleValue("count");
        reward = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward"));
    }
}

/// <summary>How many chips a mystery trial gives of an equipment of one quality.</summary>
public sealed class TrialQualityRewardConfig : NSConfigObject
{
    public int count { get; private set; }

    /// <summary>Amounts to draw from, instead of <see cref="count"/>.</summary>
    public List<NSCountConfig> counts { get; private set; } = [];

    /// <summary>Drawn anew each time.</summary>
    public int rewardCount => counts.Count == 0 ? count : counts.getRandomOneByWeight()?.count ?? count;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        count = parameters.intValue("count");
        counts = parameters.objectListValue<NSCountConfig>("counts");
    }
}
