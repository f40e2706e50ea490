namespace Game.Battle;

/// <summary>A run with abilities to choose from.</summary>
// TODO: stages - trials
public partial class AbilityRuleStageObject : TrialStageObject;
