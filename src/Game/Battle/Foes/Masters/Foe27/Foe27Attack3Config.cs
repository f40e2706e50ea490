namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe27Attack3"/>. There is an afterimage for each entry of <see cref="pos"/>, and at least one.
/// </summary>
public sealed partial class Foe27Attack3Config : FoeBlinkAttackConfig
{
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    /// <summary>The x, counted from the target's feet, through which each afterimage dashes. The order is random.</summary>
    [Read] public List<float> pos { get; private set; } = [];

    [Read] public float bulletInterval { get; private set; }

    /// <summary>Seconds for which each afterimage marks its way.</summary>
    [Read] public float bulletPrepareTime { get; private set; }

    protected override void StateLimits(AttackLimits limits) =>
        limits.That(bulletConfig?.className == nameof(Foe27Bullet1), "bullet must name an afterimage");
}
