namespace Game.Battle;

/// <summary>Settings of <see cref="Foe43Attack1"/>.</summary>
public sealed partial class Foe43Attack1Config : FoeAttackConfig
{
    [Read] public Foe43Attack1HurtConfig hurt { get; private set; } = null!;
}

/// <summary>How long the pedant stands still, and how he answers hits.</summary>
public sealed partial class Foe43Attack1HurtConfig : NSConfigObject
{
    /// <summary>The most seconds that the attack takes.</summary>
    [Read] public float time { get; private set; }

    /// <summary>The number of hits from which on he answers each one.</summary>
    [Read] public int triggerCount { get; private set; }

    /// <summary>The number of hits after which the attack ends.</summary>
    [Read] public int overCount { get; private set; }
}
