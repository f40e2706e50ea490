namespace Game.Battle;

public sealed class Foe7AttackConfig : StrayBulletConfig;

public sealed class Foe7Attack1Config : SmokeStrikeConfig;

public sealed class Foe7Attack2Config : FoeAttackConfig;

/// <summary>Settings of <see cref="Foe7Attack3"/>.</summary>
public sealed partial class Foe7Attack3Config : FoeAttackConfig
{
    /// <summary>The share of the scribe's full health that a copy restores.</summary>
    [Read] public double rate { get; private set; }
}

public sealed class Foe7Attack4Config : FoeAttackConfig;
