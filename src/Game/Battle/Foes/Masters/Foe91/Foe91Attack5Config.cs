namespace Game.Battle;

/// <summary>Settings of <see cref="Foe91Attack5"/>.</summary>
public sealed class Foe91Attack5Config : Foe90AttackConfig;
