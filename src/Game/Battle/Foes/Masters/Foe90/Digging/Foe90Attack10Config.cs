namespace Game.Battle;

/// <summary>A volley of lumps, each to its own place ahead of her.</summary>
public sealed class Foe90Attack10Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public List<Vector2> pos { get; private set; } = [];

    /// <summary>So far from the hero she digs first, when there is time.</summary>
    public float moveRange { get; private set; }

    /// <summary>Above 0 she takes the lump with that warning time; else any.</summary>
    public float digTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        pos = parameters.vec2ListValue("pos");
        moveRange = parameters.floatValue("moveRange");
        digTime = parameters.floatValue("digTime");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.Holds(pos, bulletConfig.Count);
    }
}
