namespace Game.Battle;

/// <summary>Settings of <see cref="Foe64Attack1"/>, with the seals in turn.</summary>
public sealed class Foe64Attack1Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}

/// <summary>Settings of <see cref="Foe64Attack2"/>.</summary>
public sealed class Foe64Attack2Config : FoeAttackConfig
{
    public float stunTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        stunTime = parameters.floatValue("stunTime");
    }
}
