namespace Game.Battle;

/// <summary>Seals, in turn.</summary>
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

/// <summary>A stamp that stuns.</summary>
public sealed class Foe64Attack2Config : FoeAttackConfig
{
    public float stunTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        stunTime = parameters.floatValue("stunTime");
    }
}
