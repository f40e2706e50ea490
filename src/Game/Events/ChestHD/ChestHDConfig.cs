namespace Game.Events;

/// <summary>The event's prizes, and how many lie in a chest.</summary>
public sealed class ChestHDConfig : PointEventConfig
{
    /// <summary>Prizes in a chest: 1 to 10, as the page has ten places.</summary>
    public int rewardPerCount { get; private set; }

    public Dictionary<int, ChestHDRewardConfig> rewards { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rewardPerCount = parameters.intValue("rewardPerCount");
        rewards = parameters.objectDictValueByDict<ChestHDRewardConfig>("reward");
    }
}

public sealed class ChestHDRewardConfig : NSWeightObject
{
    /// <summary>Label under the prize; null for the reward's own name.</summary>
    public string? name { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}
