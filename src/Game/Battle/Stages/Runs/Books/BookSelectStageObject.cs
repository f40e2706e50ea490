namespace Game.Battle;

/// <summary>A run with books to choose from.</summary>
// TODO: stages - trials
public partial class BookSelectStageObject : TrialStageObject;
