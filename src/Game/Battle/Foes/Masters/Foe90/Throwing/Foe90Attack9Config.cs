namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack9"/>.</summary>
public sealed class Foe90Attack9Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Orders of the lumps, as indexes into <see cref="bulletConfig"/>. One order is drawn for each strike.</summary>
    public List<List<int>> seq { get; private set; } = [];

    /// <summary>Where each lump lands, ahead of the foe.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public float interval { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        seq = parameters.intListListValue("seq");
        pos = parameters.vec2ListValue("pos");
        interval = parameters.floatValue("interval");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig.Count == 0)
            return;

        limits.Known(bulletConfig);
        limits.PointInto(seq, bulletConfig);
        limits.NotEmpty(pos);
    }
}
