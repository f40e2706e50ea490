namespace Game.Battle;

/// <summary>A run in which the hero learns as he goes.</summary>
// TODO: stages - trials
public partial class RoguelikeStageObject : TrialStageObject;
