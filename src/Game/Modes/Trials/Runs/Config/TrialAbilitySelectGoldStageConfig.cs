namespace Game.Modes;

/// <summary>When a stage of a run with abilities becomes a wave of money boxes. Players who have failed more often get more of them.</summary>
public sealed partial class TrialAbilitySelectGoldStageConfig : NSConfigObject
{
    /// <summary>Ids of the stages that may become one.</summary>
    [Read] public List<int> pos { get; private set; } = [];

    [Read] public Dictionary<int, TrialAbilitySelectGoldStageFailConfig> fail { get; private set; } = [];

    public List<TrialAbilitySelectGoldStageFailConfig> failList { get; private set; } = [];

    [Read] public List<TrialAbilitySelectStageConfig> stage { get; private set; } = [];

    public TrialAbilitySelectGoldStageFailConfig? getFailConfig(int failCount) =>
        failList.TakeWhile(tier => tier.failCount <= failCount).LastOrDefault();

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => failList = fail.ById();
}

public sealed partial class TrialAbilitySelectGoldStageFailConfig : NSConfigObject
{
    /// <summary>The number of failed runs from which it applies.</summary>
    [Read] public int failCount { get; private set; }

    /// <summary>The chance at each position.</summary>
    [Read] public List<float> rate { get; private set; } = [];

    /// <summary>Number of guaranteed gold stages in a run.</summary>
    [Read] public int count { get; private set; }

    [Read] public List<TrialAbilitySelectGoldStageRewardConfig> reward { get; private set; } = [];
}

public sealed class TrialAbilitySelectGoldStageRewardConfig : NSConfigObject
{
    /// <summary>Its first line is the total content of the wave's money boxes.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        reward = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward"));
}

public sealed partial class TrialAbilitySelectStageConfig : NSConfigObject
{
    [Read] public int wave { get; private set; }
}
