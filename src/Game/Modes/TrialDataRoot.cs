using Game.Data;
using Game.Data.Chapters;

namespace Game.Modes;

// TODO: trials
public sealed class TrialDataRoot : SimpleChapterDataRoot<TrialConfig, TrialData, TrialConfigRoot>
{
    /// <summary>Saves this.</summary>
    public IDataHandler? dataHandler { get; set; }
}
