namespace Game.Battle;

/// <summary>Settings of <see cref="Foe56Attack4"/>, with two series of bolts. The first reaches half of <c>range</c>.</summary>
public sealed class Foe56Attack4Config : Foe56AttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public float interval1 { get; private set; }

    /// <summary>
    /// The bolt of the second series. One falls on each place of <see cref="pos"/>, and all that <see cref="cycle"/> times.
    /// </summary>
    public BulletConfig? bullet1Config { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    public float interval2 { get; private set; }

    public int cycle { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        interval1 = parameters.floatValue("interval1");
        bullet1Config = parameters.bulletValue("bullet1");
        pos = parameters.vec2ListValue("pos");
        interval2 = parameters.floatValue("interval2");
        cycle = parameters.intValue("cycle", 1);
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        if (bulletConfig.Count > 0)
            limits.Known(bulletConfig);
        if (pos.Count > 0)
            limits.Known(bullet1Config);
    }
}
