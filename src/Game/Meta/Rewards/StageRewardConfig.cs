using Game.Core;

namespace Game.Meta.Rewards;

/// <summary>What a stage of the main line gives once.</summary>
// TODO: stage rewards - reading them
public class StageRewardConfig : NSConfigObject
{
    public StageRewardChoseConfig? chose { get; init; }

    /// <summary>By the answer that the player chose.</summary>
    public Dictionary<int, SimpleRewardListConfig> rewards { get; init; } = [];

    public SimpleRewardListConfig reward => rewards.GetValueOrDefault(StageRewardOption.DefaultOption) ?? new SimpleRewardListConfig();

    public string? desc { get; init; }

    public string windowTitle { get; init; } = "获得奖励";
}
