namespace Game.Battle;

/// <summary>Spots round the hero: she takes one, hoops take the others.</summary>
public sealed class Foe91Attack5Config : Foe90AttackConfig;
