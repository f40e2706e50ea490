namespace Game.Battle;

/// <summary>Settings of <see cref="Foe95Attack2"/>.</summary>
public sealed partial class Foe95Attack2Config : FoeBlinkAttackConfig
{
    /// <summary>
    /// Swords that fall one by one while the foe is in the air, the first after <see cref="bulletStartDelay"/> seconds.
    /// </summary>
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public float bulletStartDelay { get; private set; }

    [Read] public float interval { get; private set; }

    /// <summary>Seconds for which each sword hurts.</summary>
    [Read] public float bulletDuration { get; private set; }

    /// <summary>Seconds in the air; 0 for as long as the animation takes.</summary>
    [Read] public float stayTime { get; private set; }

    /// <summary>The foe comes down without a strike.</summary>
    [Read] public bool disableAttack { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig.Count > 0)
            limits.Known(bulletConfig);
    }
}
