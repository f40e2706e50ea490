namespace Game.Battle.Stages;

/// <summary>The long way of an event.</summary>
// TODO: stages - trials
public partial class TDSRuleStageObject : TrialStageObject;
