namespace Game.Battle;

/// <summary>Two series of shots, with a blow from above between them.</summary>
public sealed class Foe28Attack4Config : FoeBlinkAttackConfig
{
    /// <summary>Seconds between shots.</summary>
    public float interval { get; private set; }

    /// <summary>While he is away.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>From when his place is marked; there may be none.</summary>
    public List<BulletConfig?> bullet1Config { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        bulletConfig = parameters.bulletListValue("bullet");
        bullet1Config = parameters.bulletListValue("bullet1");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        if (bullet1Config.Count > 0)
            limits.Known(bullet1Config);
    }
}
