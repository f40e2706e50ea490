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
public sealed partial class Foe34Attack4Config : Foe34Attack2Config
{
    /// <summary>The distance at which each plate circles.</summary>
    [Read] public List<float> circleRange { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Holds(circleRange, bulletConfig.Count);
    }
}

/// <summary>Settings of <see cref="Foe34Attack5"/>, with <c>count</c> volleys.</summary>
public sealed partial class Foe34Attack5Config : Foe34Attack2Config
{
    /// <summary>The direction of each plate in degrees, when the hero is on the juggler's right.</summary>
    [Read] public List<float> angle { get; private set; } = [];

    [Read] public float interval { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Holds(angle, bulletConfig.Count);
    }
}
