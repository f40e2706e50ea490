namespace Game.Battle;

/// <summary>Settings of <see cref="Foe56Attack4"/>, with two series of bolts. The first reaches half of <c>range</c>.</summary>
public sealed partial class Foe56Attack4Config : DashVolleyConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public float interval1 { get; private set; }

    /// <summary>
    /// The bolt of the second series. One falls on each place of <see cref="pos"/>, and all that <see cref="cycle"/> times.
    /// </summary>
    public BulletConfig? bullet1Config { get; private set; }

    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public float interval2 { get; private set; }

    [Read] public int cycle { get; private set; } = 1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bullet1Config = parameters.bulletValue("bullet1");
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
