namespace Game.Meta;

/// <summary>A one-time reward of a main stage.</summary>
public sealed partial class StageRewardConfig : NSConfigObject
{
    public int stageId => id;

    /// <summary>Whether the reward can only be claimed up to <see cref="maxStage"/>.</summary>
    [Read] public bool stageRange { get; private set; }

    [Read] public int maxStage { get; private set; }

    /// <summary>One of <see cref="StageRewardTriggerType"/>.</summary>
    public int triggerType { get; private set; }

    /// <summary>The rewards, by the player's answer.</summary>
    [Read] public Dictionary<int, SimpleRewardListConfig> rewards { get; private set; } = [];

    public SimpleRewardListConfig reward => rewards.GetValueOrDefault(StageRewardOption.DefaultOption) ?? new SimpleRewardListConfig();

    /// <summary>One of <see cref="RewardWindowType"/>.</summary>
    public string windowType { get; private set; } = RewardWindowType.Normal;

    public string windowTitle { get; private set; } = "获得奖励";

    [Read] public string? desc { get; private set; }

    public int choseId { get; private set; }

    public StageRewardChoseConfig? chose { get; internal set; }

    /// <summary>The id of another reward that is closed when this one is claimed; -1 for none.</summary>
    [Read] public int triggerCloseId { get; private set; } = -1;

    /// <summary>Whether the list of stage rewards leaves it out.</summary>
    public bool hide { get; private set; }

    /// <summary>Whether the reward is closed for players who are past the stage.</summary>
    [Read] public bool closeByGTStage { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        triggerType = StageRewardTriggerType.Types.GetValueOrDefault(parameters.stringValue("triggerType", "")!);
        if (parameters?.GetValueOrDefault("reward") is { } reward)
            rewards[StageRewardOption.DefaultOption] = new SimpleRewardListConfig(reward);
        windowType = parameters.stringValue("windowType", windowType)!;
        windowTitle = parameters.stringValue("windowTitle", windowTitle)!;
        choseId = parameters.intValue("choseId", id);
        hide = parameters.boolValue("hide", id % 10 != 0);
    }
}
