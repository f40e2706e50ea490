namespace Game.Battle;

/// <summary>Blows itself up.</summary>
public sealed class FoeBombAttackConfig : FoeAttackConfig;
