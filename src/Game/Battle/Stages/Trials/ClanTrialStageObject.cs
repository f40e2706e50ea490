namespace Game.Battle;

/// <summary>The foes of the whole clan.</summary>
// TODO: stages - trials
public partial class ClanTrialStageObject : TrialStageObject;
