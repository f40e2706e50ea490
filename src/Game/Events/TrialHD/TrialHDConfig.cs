namespace Game.Events;

/// <summary>One of these events. Its trial's score is ranked, and its points buy things.</summary>
public sealed class TrialHDConfig : EventTrialConfig
{
    /// <summary>The resource that stands for the tickets of its trial.</summary>
    public int energyResource { get; private set; }

    /// <summary>Store items on its page of packs.</summary>
    public List<int> storePackList { get; private set; } = [];

    public Dictionary<int, TrialHDRewardConfig> rewards { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        energyResource = parameters.intValue("energyResource");
        storePackList = parameters.intListValue("storePackList");
        rewards = parameters.objectDictValueByDict<TrialHDRewardConfig>("reward");
    }
}

public sealed class TrialHDRewardConfig() : PointRewardConfig("reward")
{
    /// <summary>Its place on the shelves; as its id unless the file says otherwise.</summary>
    public int order { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        order = parameters.intValue("order", id);
    }
}
