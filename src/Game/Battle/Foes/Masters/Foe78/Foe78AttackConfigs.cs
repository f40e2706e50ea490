namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe78Attack"/>. The number of feints before each dash is at least <see cref="minBlinkCount"/> and below
/// <see cref="maxBlinkCount"/>.
/// </summary>
public sealed class Foe78AttackConfig : FoeDashAttackConfig
{
    public int minBlinkCount { get; private set; }

    public int maxBlinkCount { get; private set; }

    public string disappearAni { get; private set; } = "";

    public string appearAni { get; private set; } = "";

    /// <summary>Distances beside the hero at which the foe appears. All are drawn once before any comes again.</summary>
    public List<float> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        minBlinkCount = parameters.intValue("minBlinkCount");
        maxBlinkCount = parameters.intValue("maxBlinkCount");
        disappearAni = parameters.stringValue("disappearAni", "jump1");
        appearAni = parameters.stringValue("appearAni", "jump2");
        pos = parameters.floatListValue("pos");
    }

    protected override void StateLimits(AttackLimits limits) => limits.NotEmpty(pos);
}

/// <summary>Settings of <see cref="Foe78Attack2"/>.</summary>
public sealed class Foe78Attack2Config : FoeDashAttackConfig
{
    /// <summary>Seconds between the dashes of two copies.</summary>
    public float indexDelay { get; private set; }

    /// <summary>Where each copy lands, counted from the hero.</summary>
    public List<Vector2> pos { get; private set; } = [];

    /// <summary>The places are shuffled for each split.</summary>
    public bool randomPos { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        indexDelay = parameters.floatValue("indexDelay");
        pos = parameters.vec2ListValue("pos");
        randomPos = parameters.boolValue("randomPos");
    }

    protected override void StateLimits(AttackLimits limits) => limits.NotEmpty(pos);
}
