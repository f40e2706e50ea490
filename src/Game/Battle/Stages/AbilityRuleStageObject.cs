namespace Game.Battle.Stages;

/// <summary>A run with abilities to choose from.</summary>
// TODO: stages - trials
public partial class AbilityRuleStageObject : TrialStageObject;
