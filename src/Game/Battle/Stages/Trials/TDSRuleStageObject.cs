namespace Game.Battle;

/// <summary>The long way of an event.</summary>
// TODO: stages - trials
public partial class TDSRuleStageObject : TrialStageObject;
