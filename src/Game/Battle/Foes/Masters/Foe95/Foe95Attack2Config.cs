namespace Game.Battle;

/// <summary>Settings of <see cref="Foe95Attack2"/>.</summary>
public sealed class Foe95Attack2Config : FoeBlinkAttackConfig
{
    /// <summary>
    /// Swords that fall one by one while the foe is in the air, the first after <see cref="bulletStartDelay"/> seconds.
    /// </summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public float bulletStartDelay { get; private set; }

    public float interval { get; private set; }

    /// <summary>Seconds for which each sword hurts.</summary>
    public float bulletDuration { get; private set; }

    /// <summary>Seconds in the air; 0 for as long as the animation takes.</summary>
    public float stayTime { get; private set; }

    /// <summary>The foe comes down without a strike.</summary>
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
