namespace Game.Events;

/// <summary>What the player has of one pass.</summary>
// TODO: passes
public sealed class WYBZData : UnitSimpleData<WYBZConfig>;
