using Game.Data.Chapters;

namespace Game.Modes;

// TODO: trials
public sealed class TrialData : SimpleChapterData<TrialConfig, TrialData>
{
    /// <summary>The trial that it is a level of.</summary>
    public TrialDataRoot dataRoot { get; internal set; } = null!;
}
