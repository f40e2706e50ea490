namespace Game.Events;

/// <summary>An event with a ranked trial, whose points can be spent in a shop.</summary>
public sealed class TrialHDConfig : EventTrialConfig
{
    /// <summary>The resource that holds the tickets of its trial.</summary>
    public int energyResource { get; private set; }

    /// <summary>The heading over the reward of a run: source text that is translated when shown.</summary>
    public string ResultTitle { get; private set; } = "";

    public Dictionary<int, HDRewardConfig> rewards { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        energyResource = parameters.intValue("energyResource");
        ResultTitle = parameters.stringValue("resultTitle", "")!;
        rewards = parameters.objectDictValueByDict<HDRewardConfig>("reward");
    }
}
