namespace Game.Events;

/// <summary>An event with a ranked trial, whose points can be spent in a shop.</summary>
public sealed partial class TrialHDConfig : EventTrialConfig
{
    /// <summary>The resource that holds the tickets of its trial.</summary>
    [Read] public int energyResource { get; private set; }

    /// <summary>The heading over the reward of a run: source text that is translated when shown.</summary>
    [Read("resultTitle")] public string ResultTitle { get; private set; } = "";

    [Read("reward")] public Dictionary<int, HDRewardConfig> rewards { get; private set; } = [];
}
