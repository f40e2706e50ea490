namespace Game.Battle;

/// <summary>Settings of <see cref="Foe60Attack1"/>.</summary>
public sealed partial class Foe60Attack1Config : FoeShootAttackConfig
{
    /// <summary>Seconds between the throws of two pages.</summary>
    [Read] public float interval { get; private set; }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bullet);
}
