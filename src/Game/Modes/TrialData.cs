using Game.Data.Chapters;

namespace Game.Modes;

// TODO: trials
public sealed class TrialData : SimpleChapterData<TrialConfig, TrialData>;
