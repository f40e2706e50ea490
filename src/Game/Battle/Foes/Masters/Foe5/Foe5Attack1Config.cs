namespace Game.Battle;

/// <summary>Two series of shots; each may be empty.</summary>
public class Foe5Attack1Config : FoeBlinkAttackConfig
{
    /// <summary>Seconds from one shot to the next.</summary>
    public float interval { get; private set; }

    /// <summary>While he is away.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>While he strikes.</summary>
    public List<BulletConfig?> bullet1Config { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        bulletConfig = parameters.bulletListValue("bullet");
        bullet1Config = parameters.bulletListValue("bullet1");
    }

    protected override void StateLimits(AttackLimits limits) =>
        limits.That(!bulletConfig.Concat(bullet1Config).Contains(null), "bullet and bullet1 must name bullets that are there");
}
