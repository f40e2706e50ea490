namespace Game.Battle;

/// <summary>Settings of <see cref="FoeShieldAttack"/>.</summary>
public sealed class FoeShieldAttackConfig : FoeAttackConfig;
