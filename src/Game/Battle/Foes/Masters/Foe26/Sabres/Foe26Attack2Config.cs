namespace Game.Battle;

/// <summary>Settings of <see cref="Foe26Attack2"/>, with one bullet for each burst.</summary>
public sealed class Foe26Attack2Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
    }

    protected override void StateLimits(AttackLimits limits) =>
        limits.That(
            bulletConfig.TrueForAll(static burst => burst?.className == nameof(Foe26Bullet)), "bullet must name bursts of sand");
}
