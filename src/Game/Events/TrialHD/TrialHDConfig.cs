namespace Game.Events;

/// <summary>One of these events. Its trial's score is ranked, and its points buy things.</summary>
public sealed class TrialHDConfig : EventTrialConfig
{
    /// <summary>The resource that stands for the tickets of its trial.</summary>
    public int energyResource { get; private set; }

    /// <summary>Stands over the reward of a run, as a source sentence.</summary>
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
