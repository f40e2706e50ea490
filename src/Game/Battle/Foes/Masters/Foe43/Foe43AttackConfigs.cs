namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe43Attack2"/>. <c>range</c> is the distance from the hero at which the foe appears.
/// </summary>
public sealed class Foe43Attack2Config : FoeAttackConfig
{
    /// <summary>The shield for each pupil, as a share of the foe's full health.</summary>
    public float healthRate { get; private set; }

    public float stayTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        healthRate = parameters.floatValue("healthRate");
        stayTime = parameters.floatValue("stayTime");
    }
}

/// <summary>Settings of <see cref="Foe43Attack3"/>.</summary>
public sealed class Foe43Attack3Config : Foe43AttackConfig
{
    /// <summary>One of <see cref="Foe43Attack3MoveType"/>.</summary>
    public int moveType { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveType = parameters.intValue("moveType");
    }
}

public static class Foe43Attack3MoveType
{
    public const int DontBlink = 0;
    public const int Blink = 1;
}

/// <summary>Settings of <see cref="Foe43Attack4"/>. The blot follows the hero for <c>warningTime</c>.</summary>
public sealed class Foe43Attack4Config : FoeBlinkAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public float moveRange => range;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet", IC.NotFound);
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}

/// <summary>Settings of <see cref="Foe43Attack5"/>. <c>count</c> is the number of drops.</summary>
public sealed class Foe43Attack5Config : FoeBlinkAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public float interval { get; private set; }

    public string appearAni { get; private set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
        interval = parameters.floatValue("interval");
        appearAni = parameters.stringValue("appearAni", "jump2");
    }
}

/// <summary>Settings of <see cref="Foe43Attack6"/>. Both lists repeat.</summary>
public sealed class Foe43Attack6Config : Foe43AttackConfig
{
    public new List<BulletConfig?> bulletConfig { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    protected override bool HasOneBullet => false;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        prepareTimes = parameters.floatListValue("prepareTimes");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(prepareTimes);
    }
}
