namespace Game.Battle;

/// <summary>Settings of <see cref="Foe29Attack1"/>, and of others with a single bullet.</summary>
public partial class OneBulletConfig : FoeAttackConfig
{
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}
