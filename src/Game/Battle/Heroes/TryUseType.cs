namespace Game.Battle;

/// <summary>The kind of equipment that the hero has borrowed.</summary>
public enum TryUseType { None, Weapon, Suit }
