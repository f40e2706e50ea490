using Game.Battle.Stages;
using Game.Core;

namespace Game.Modes;

/// <summary>One level of a trial.</summary>
// TODO: trials
public sealed class TrialConfig : ChapterConfig
{
    public string module { get; internal set; } = "";

    /// <summary>By which rules it is fought.</summary>
    public string trialType { get; private set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        trialType = parameters.stringValue("trialType", "")!;
    }
}
