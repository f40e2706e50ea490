namespace Game.Battle;

/// <summary>Where the pieces of gear are found.</summary>
// TODO: stages - trials
public partial class ChipTrialStageObject : TrialStageObject;
