namespace Game.Battle.Stages;

/// <summary>The boss of the week.</summary>
// TODO: stages - trials
public partial class WeekHDRuleStageObject : TrialStageObject;
