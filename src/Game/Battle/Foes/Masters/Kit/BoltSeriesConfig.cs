namespace Game.Battle;

/// <summary>Settings of <see cref="Foe56Attack2"/>: a bolt for each strike. The last one serves all further strikes.</summary>
public partial class BoltSeriesConfig : DashVolleyConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bulletConfig);
    }
}
