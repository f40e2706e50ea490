namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe27Attack3"/>. There is an afterimage for each entry of <see cref="pos"/>, and at least one.
/// </summary>
public sealed class Foe27Attack3Config : FoeBlinkAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>The x, counted from the target's feet, through which each afterimage dashes. The order is random.</summary>
    public List<float> pos { get; private set; } = [];

    public float bulletInterval { get; private set; }

    /// <summary>Seconds for which each afterimage marks its way.</summary>
    public float bulletPrepareTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet", IC.NotFound);
        pos = parameters.floatListValue("pos");
        bulletInterval = parameters.floatValue("bulletInterval");
        bulletPrepareTime = parameters.floatValue("bulletPrepareTime");
    }

    protected override void StateLimits(AttackLimits limits) =>
        limits.That(bulletConfig?.className == nameof(Foe27Bullet1), "bullet must name an afterimage");
}
