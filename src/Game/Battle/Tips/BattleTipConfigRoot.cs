namespace Game.Battle;

/// <summary>The data rows of all hints.</summary>
public sealed class BattleTipConfigRoot : SimpleConfigRoot<BattleTipConfig>;
