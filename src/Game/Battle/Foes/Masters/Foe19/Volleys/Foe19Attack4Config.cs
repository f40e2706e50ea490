namespace Game.Battle;

/// <summary>Volley after volley.</summary>
public sealed class Foe19Attack4Config : FoeShootAttackConfig
{
    /// <summary>Seconds from one to the next.</summary>
    public float interval { get; private set; }

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        bulletConfig = parameters.bulletListValue("bullets");
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}
