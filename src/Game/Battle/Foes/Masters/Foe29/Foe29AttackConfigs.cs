namespace Game.Battle;

/// <summary>Settings of <see cref="Foe29Attack1"/>, and of others with a single bullet.</summary>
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

/// <summary>Settings of <see cref="Foe29Attack2"/>. Lists of times have an entry for each shot, and repeat.</summary>
public class Foe29Attack2Config : FoeAttackConfig
{
    /// <summary>Bullets, of which one is drawn for each shot.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Numbers of shots, of which one is drawn.</summary>
    public List<int> bulletCount { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    /// <summary>
    /// Where the shots go, counted from the foremost of the foe's group. If this is empty, they go to the hero's place.
    /// </summary>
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
