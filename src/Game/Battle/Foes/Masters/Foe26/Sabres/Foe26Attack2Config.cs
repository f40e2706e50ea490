namespace Game.Battle;

/// <summary>Settings of <see cref="Foe26Attack2"/>, with one bullet for each burst.</summary>
public sealed partial class Foe26Attack2Config : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits) =>
        limits.That(
            bulletConfig.TrueForAll(static burst => burst?.className == nameof(Foe26Bullet)), "bullet must name bursts of sand");
}
