namespace Game.Battle;

/// <summary>Settings of <see cref="Foe66Attack4"/>. One kind of bullet is drawn for each row.</summary>
public partial class BurstingRowsConfig : Foe66AttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public Foe66Attack4BulletGroupConfig bulletGroup { get; private set; } = null!;

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bulletConfig);
        bulletGroup.StateLimits(limits, extraAtk?.count ?? 0);
    }
}
