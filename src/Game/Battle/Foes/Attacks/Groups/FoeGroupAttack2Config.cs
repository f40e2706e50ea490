namespace Game.Battle;

/// <summary>Settings of <see cref="FoeGroupAttack2"/>.</summary>
public sealed class FoeGroupAttack2Config : FoeAttackConfig;
