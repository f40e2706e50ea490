namespace Game.Battle;

/// <summary>Walking money boxes.</summary>
// TODO: stages - trials
public partial class GoldTrialStageObject : TrialStageObject;
