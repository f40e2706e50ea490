namespace Game.Battle;

public sealed class Foe34Attack1Config : FoeBlinkAttackConfig;

/// <summary>Settings of attacks with plates that are thrown at once.</summary>
public class Foe34Attack2Config : FoeBlinkAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.oneOrMoreBullets("bullet");
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}

public sealed class Foe34Attack3Config : Foe34Attack2Config;

/// <summary>Settings of <see cref="Foe34Attack4"/>.</summary>
public sealed class Foe34Attack4Config : Foe34Attack2Config
{
    /// <summary>The distance at which each plate circles.</summary>
    public List<float> circleRange { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        circleRange = parameters.floatListValue("circleRange");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Holds(circleRange, bulletConfig.Count);
    }
}

/// <summary>Settings of <see cref="Foe34Attack5"/>, with <c>count</c> volleys.</summary>
public sealed class Foe34Attack5Config : Foe34Attack2Config
{
    /// <summary>The direction of each plate in degrees, when the hero is on the juggler's right.</summary>
    public List<float> angle { get; private set; } = [];

    public float interval { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        angle = parameters.floatListValue("angle");
        interval = parameters.floatValue("interval");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Holds(angle, bulletConfig.Count);
    }
}
