using Game.Meta.Chapters;

namespace Game.Modes;

/// <summary>One level of a trial.</summary>
// TODO: trials
public sealed class TrialConfig : SimpleChapterConfig
{
    public string module { get; internal set; } = "";
}
