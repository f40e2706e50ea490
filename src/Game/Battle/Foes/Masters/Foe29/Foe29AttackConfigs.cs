namespace Game.Battle;

/// <summary>One noose.</summary>
public class Foe29Attack1Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet", IC.NotFound);
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}

/// <summary>A series of shots, each with its wind-up. The lists of times start over.</summary>
public class Foe29Attack2Config : FoeAttackConfig
{
    /// <summary>One is drawn for each shot.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>One is drawn.</summary>
    public List<int> bulletCount { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    /// <summary>From the head of the queue; without any, the hero's place.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        bulletCount = parameters.intListValue("bulletCount");
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        pos = parameters.vec2ListValue("pos");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(bulletCount);
        limits.NotEmpty(prepareTimes);
        limits.NotEmpty(warningTimes);
    }
}
