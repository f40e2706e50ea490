namespace Game.Battle;

/// <summary>Settings of <see cref="Foe19Attack4"/>.</summary>
public sealed class Foe19Attack4Config : FoeShootAttackConfig
{
    /// <summary>Seconds between two volleys.</summary>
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
