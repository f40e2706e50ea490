namespace Game.Battle;

public sealed class Foe31Attack1Config : FoeBlinkAttackConfig;

/// <summary>
/// Settings of <see cref="Foe31Attack2"/>: two groups of summoned foes, which each stay for their <c>duration</c>.
/// </summary>
public sealed partial class Foe31Attack2Config : FoeBlinkAttackConfig
{
    [Read] public FoeSummonConfig? summon1 { get; private set; }
}

/// <summary>Settings of <see cref="Foe31Attack3"/>.</summary>
public sealed partial class Foe31Attack3Config : FoeBlinkAttackConfig
{
    /// <summary>Seconds for which the ground is marked before the hostess comes down.</summary>
    [Read] public float warningTime1 { get; private set; }
}
