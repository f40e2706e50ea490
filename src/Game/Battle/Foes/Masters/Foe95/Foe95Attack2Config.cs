namespace Game.Battle;

/// <summary>A stay in the air.</summary>
public sealed class Foe95Attack2Config : FoeBlinkAttackConfig
{
    /// <summary>Dropped in turn, the first after <see cref="bulletStartDelay"/> seconds, as long as he is up.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public float bulletStartDelay { get; private set; }

    public float interval { get; private set; }

    /// <summary>Seconds that each hurts.</summary>
    public float bulletDuration { get; private set; }

    /// <summary>Seconds in the air; 0 for as long as the animation takes.</summary>
    public float stayTime { get; private set; }

    /// <summary>He comes down without a blow.</summary>
    public bool disableAttack { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        bulletStartDelay = parameters.floatValue("bulletStartDelay");
        interval = parameters.floatValue("interval");
        bulletDuration = parameters.floatValue("bulletDuration");
        stayTime = parameters.floatValue("stayTime");
        disableAttack = parameters.boolValue("disableAttack");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig.Count > 0)
            limits.Known(bulletConfig);
    }
}
