namespace Game.Battle;

/// <summary>All vanish, and come back with a blow.</summary>
public sealed class FoeGroupAttack2Config : FoeAttackConfig;
