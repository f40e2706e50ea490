namespace Game.Battle;

/// <summary>Settings of <see cref="Foe56Attack1"/>.</summary>
public partial class BoltGroupConfig : DashVolleyConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>Groups of bolts, as indexes into <see cref="bulletConfig"/>. One group is drawn.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bulletConfig);
        limits.PointInto(seq, bulletConfig);
    }
}
