namespace Game.Battle;

/// <summary>How much the hero can bring down.</summary>
// TODO: stages - trials
public partial class HpTrialStageObject : TrialStageObject;
