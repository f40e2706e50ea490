namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBombAttack"/>.</summary>
public sealed class FoeBombAttackConfig : FoeAttackConfig;
