namespace Game.Battle;

/// <summary>Renews its shield.</summary>
public sealed class FoeShieldAttackConfig : FoeAttackConfig;
