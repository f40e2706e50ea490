namespace Game.Events;

public sealed class CircleHDConfigRoot : SimpleConfigRoot<CircleHDConfig>;

/// <summary>One coin event: its boards in the order of play, and the rewards for all points together.</summary>
public sealed class CircleHDConfig : PointEventConfig
{
    /// <summary>The boards by number, from 0 without gaps.</summary>
    public Dictionary<int, CircleHDTemplateConfig> templates { get; private set; } = [];

    public Dictionary<int, HDStageConfig> stages { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        templates = parameters.objectDictValueByDict<CircleHDTemplateConfig>("template");
        stages = parameters.objectDictValueByDict<HDStageConfig>("stage");
    }
}

/// <summary>One board. It shows up to 19, 11 and 3 rewards on its circles, and an arrow on each.</summary>
public sealed class CircleHDTemplateConfig : NSConfigObject
{
    public Dictionary<int, CircleHDRewardConfig> rewards { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rewards = parameters.objectDictValueByDict<CircleHDRewardConfig>("reward");
    }
}

/// <summary>The reward under one coin.</summary>
public sealed class CircleHDRewardConfig : NSConfigObject
{
    /// <summary>1 for the outer circle, 2 for the middle one, 3 for the inner one.</summary>
    public int circle { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (circle, reward) = (parameters.intValue("circle"), parameters.objectValue<SimpleRewardListConfig>("reward"));
    }
}
