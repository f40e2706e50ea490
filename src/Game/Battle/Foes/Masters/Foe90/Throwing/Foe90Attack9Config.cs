namespace Game.Battle;

/// <summary>A series of lobs.</summary>
public sealed class Foe90Attack9Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>One is drawn for each strike: indexes into <see cref="bulletConfig"/>.</summary>
    public List<List<int>> seq { get; private set; } = [];

    /// <summary>Where each lands, ahead of her.</summary>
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
