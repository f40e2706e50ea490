namespace Game.Battle;

/// <summary>All hints.</summary>
public sealed class BattleTipConfigRoot : SimpleConfigRoot<BattleTipConfig>;
