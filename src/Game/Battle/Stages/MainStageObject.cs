namespace Game.Battle.Stages;

/// <summary>The main line.</summary>
// TODO: stages - its screen
public partial class MainStageObject : BattleStageObject;
