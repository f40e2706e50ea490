namespace Game.Battle;

/// <summary>Settings of <see cref="Foe64Attack1"/>, with the seals in turn.</summary>
public sealed partial class Foe64Attack1Config : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}

/// <summary>Settings of <see cref="Foe64Attack2"/>.</summary>
public sealed partial class Foe64Attack2Config : FoeAttackConfig
{
    [Read] public float stunTime { get; private set; }
}
