namespace Game.Battle;

/// <summary>How much the hero can bring down.</summary>
// TODO: stages - trials
// TODO: trials - getRewardResultNode of a lost run: a MaterialTrialResultRewardContentNode, whose reload is still to be written
public partial class HpTrialStageObject : TrialStageObject;
