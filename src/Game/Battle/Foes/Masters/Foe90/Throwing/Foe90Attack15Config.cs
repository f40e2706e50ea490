namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack15"/>.</summary>
public sealed class Foe90Attack15Config : FoeAttackConfig
{
    /// <summary>One bullet for each strike.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Places, counted from the front of the family towards the hero.</summary>
    public List<Vector2> bulletPos { get; private set; } = [];

    /// <summary>Patterns with an index into <see cref="bulletPos"/> for each member. The head of the family draws one.</summary>
    public List<List<int>> bulletSeq { get; private set; } = [];

    /// <summary>Patterns with an index into <see cref="warningTimes"/> for each member. One is drawn.</summary>
    public List<List<int>> warningSeq { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    /// <summary>Seconds that are added to the warning time. One entry is drawn.</summary>
    public List<float> extraWarningTimes { get; private set; } = [];

    /// <summary>The places are counted from the head of the family.</summary>
    public bool center { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        bulletPos = parameters.vec2ListValue("bulletPos");
        bulletSeq = parameters.intListListValue("bulletSeq");
        warningSeq = parameters.intListListValue("warningSeq");
        warningTimes = parameters.floatListValue("warningTimes");
        extraWarningTimes = parameters.floatListValue("extraWarningTimes");
        center = parameters.boolValue("center");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.PointInto(bulletSeq, bulletPos);
        limits.That(bulletSeq.TrueForAll(static pattern => pattern.Count > 0), "no pattern of bulletSeq may be empty");
    }
}
