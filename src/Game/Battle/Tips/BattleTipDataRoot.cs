namespace Game.Battle;

/// <summary>Which hints the player has seen.</summary>
public sealed class BattleTipDataRoot : SimpleDataRoot<BattleTipConfig, BattleTipData, BattleTipConfigRoot>;
