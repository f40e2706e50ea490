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
