namespace Game.Battle;

/// <summary>A glide of <c>moveTime</c> seconds, then <c>count</c> strikes with an entry each in the lists and in <c>atkNames</c>.</summary>
public sealed class Foe44Attack1Config : FoeAttackConfig
{
    public List<string> prepareNames { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    public List<float> ranges { get; private set; } = [];

    /// <summary>The last strike leaves it with <see cref="probability"/>.</summary>
    public BulletConfig? bulletConfig { get; private set; }

    public float probability { get; private set; }

    /// <summary>Sent from each wind-up on, at the moments of one entry of <see cref="seq"/>.</summary>
    public BulletConfig? bulletConfig1 { get; private set; }

    public List<List<float>> seq { get; private set; } = [];

    public bool canHitFlyWhenBullet { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareNames = parameters.stringListValue("prepareNames");
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        ranges = parameters.floatListValue("ranges");
        bulletConfig = parameters.bulletValue("bullet", IC.NotFound);
        probability = parameters.floatValue("probability");
        bulletConfig1 = parameters.bulletValue("bullet1", IC.NotFound);
        seq = parameters.floatListListValue("seq");
        canHitFlyWhenBullet = parameters.boolValue("canHitFlyWhenBullet");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.AboveZero(moveTime);
        var strikes = Math.Max(count, 1);
        limits.Holds(prepareNames, strikes);
        limits.Holds(atkNames, strikes);
        limits.Holds(prepareTimes, strikes);
        limits.Holds(warningTimes, strikes);
        limits.Holds(ranges, strikes);
        if (bulletConfig1 != null)
            limits.NotEmpty(seq);
    }
}

public sealed class Foe44Attack2Config : Foe43AttackConfig;

/// <summary>A hunt of <c>warningTime</c> seconds. The rings fill <c>range</c>.</summary>
public sealed class Foe44Attack3Config : FoeBlinkAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet", IC.NotFound);
    }
}
