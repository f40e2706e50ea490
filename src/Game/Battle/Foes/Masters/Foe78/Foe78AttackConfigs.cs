namespace Game.Battle;

/// <summary>Feints before each dash: from <see cref="minBlinkCount"/> to one less than <see cref="maxBlinkCount"/>.</summary>
public sealed class Foe78AttackConfig : FoeDashAttackConfig
{
    public int minBlinkCount { get; private set; }

    public int maxBlinkCount { get; private set; }

    public string disappearAni { get; private set; } = "";

    public string appearAni { get; private set; } = "";

    /// <summary>How far beside the hero he lands. None comes again before all have come.</summary>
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

/// <summary>The dashes of his copies.</summary>
public sealed class Foe78Attack2Config : FoeDashAttackConfig
{
    /// <summary>Seconds from one to the next.</summary>
    public float indexDelay { get; private set; }

    /// <summary>From the hero, for each of them.</summary>
    public List<Vector2> pos { get; private set; } = [];

    /// <summary>The places are dealt out anew for each split.</summary>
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
