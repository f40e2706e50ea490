namespace Game.Events;

/// <summary>The event's prizes, and how many lie in a chest.</summary>
public sealed partial class ChestHDConfig : PointEventConfig
{
    /// <summary>Prizes in a chest: 1 to 10, as the page has ten places.</summary>
    [Read] public int rewardPerCount { get; private set; }

    [Read("reward")] public Dictionary<int, ChestHDRewardConfig> rewards { get; private set; } = [];
}

public sealed partial class ChestHDRewardConfig : NSWeightObject
{
    /// <summary>Label under the prize; null for the reward's own name.</summary>
    [Read] public string? name { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}
