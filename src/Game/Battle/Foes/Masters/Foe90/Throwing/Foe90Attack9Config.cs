namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack9"/>.</summary>
public sealed partial class Foe90Attack9Config : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Orders of the lumps, as indexes into <see cref="bulletConfig"/>. One order is drawn for each strike.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];

    /// <summary>Where each lump lands, ahead of the foe.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public float interval { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig.Count == 0)
            return;

        limits.Known(bulletConfig);
        limits.PointInto(seq, bulletConfig);
        limits.NotEmpty(pos);
    }
}
