namespace Game.Battle;

/// <summary>Settings of the attacks that the captain's copies make together.</summary>
public abstract class Foe19BaseCopyAttackConfig : FoeAttackConfig
{
    /// <summary>Where each copy lands, counted from the target. A positive x points to the nearer end of the field.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Number of shots of each copy.</summary>
    public List<int> bulletCount { get; private set; } = [];

    /// <summary>Patterns of shots. The first copy draws one for all.</summary>
    public List<List<int>> bulletSeq { get; private set; } = [];

    public List<Vector2> bulletPos { get; private set; } = [];

    /// <summary>Seconds after which the copies jump away, whatever they are doing.</summary>
    public float disappearTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.vec2ListValue("pos");
        bulletConfig = parameters.bulletListValue("bullet");
        bulletCount = parameters.intListValue("bulletCount");
        bulletSeq = parameters.intListListValue("bulletSeq");
        bulletPos = parameters.vec2ListValue("bulletPos");
        disappearTime = parameters.floatValue("disappearTime");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(pos);
        limits.NotEmpty(bulletCount);
        limits.NotEmpty(bulletPos);
        limits.That(bulletSeq.Count > 0 && bulletSeq.TrueForAll(static pattern => pattern.Count > 0), "bulletSeq needs patterns");
    }
}
