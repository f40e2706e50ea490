namespace Game.Battle;

/// <summary>Settings of attacks on places around the hero: the foe takes one, bullets take the others.</summary>
public class Foe90AttackConfig : PlacesConfig;

public sealed class Foe90Attack7Config : FoeBlinkAttackConfig;
