namespace Game.Battle;

/// <summary>A pattern that the family lobs together.</summary>
public sealed class Foe90Attack15Config : FoeAttackConfig
{
    /// <summary>For each strike.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>From the front of the family towards the hero.</summary>
    public List<Vector2> bulletPos { get; private set; } = [];

    /// <summary>The head of the family draws one: the entry of <see cref="bulletPos"/> for each of them.</summary>
    public List<List<int>> bulletSeq { get; private set; } = [];

    /// <summary>One is drawn: the entry of <see cref="warningTimes"/> for each of them.</summary>
    public List<List<int>> warningSeq { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    /// <summary>One is drawn, and added.</summary>
    public List<float> extraWarningTimes { get; private set; } = [];

    /// <summary>The pattern begins at the head of the family.</summary>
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
