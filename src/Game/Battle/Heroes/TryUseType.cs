namespace Game.Battle.Heroes;

/// <summary>What the hero has on loan.</summary>
public enum TryUseType { None, Weapon, Suit }
