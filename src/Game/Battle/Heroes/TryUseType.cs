namespace Game.Battle;

/// <summary>What the hero has on loan.</summary>
public enum TryUseType { None, Weapon, Suit }
