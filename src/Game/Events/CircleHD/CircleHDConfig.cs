namespace Game.Events;

public sealed class CircleHDConfigRoot : SimpleConfigRoot<CircleHDConfig>;

/// <summary>One coin event: its boards in the order of play, and the rewards for all points together.</summary>
public sealed partial class CircleHDConfig : PointEventConfig
{
    /// <summary>The boards by number, from 0 without gaps.</summary>
    [Read("template")] public Dictionary<int, CircleHDTemplateConfig> templates { get; private set; } = [];

    [Read("stage")] public Dictionary<int, HDStageConfig> stages { get; private set; } = [];
}

/// <summary>One board. It shows up to 19, 11 and 3 rewards on its circles, and an arrow on each.</summary>
public sealed partial class CircleHDTemplateConfig : NSConfigObject
{
    [Read("reward")] public Dictionary<int, CircleHDRewardConfig> rewards { get; private set; } = [];
}

/// <summary>The reward under one coin.</summary>
public sealed partial class CircleHDRewardConfig : NSConfigObject
{
    /// <summary>1 for the outer circle, 2 for the middle one, 3 for the inner one.</summary>
    [Read] public int circle { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}
