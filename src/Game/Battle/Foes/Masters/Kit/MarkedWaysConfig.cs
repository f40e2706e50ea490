namespace Game.Battle;

/// <summary>Settings of <see cref="Foe56Attack5"/>. One kind of bullet is drawn for each attack.</summary>
public partial class MarkedWaysConfig : DashVolleyConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public StrikeTimes Times { get; private set; } = null!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Times = new StrikeTimes(parameters);
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bulletConfig);
        Times.StateLimits(limits);
    }
}
