namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe43Attack2"/>. <c>range</c> is the distance from the hero at which the foe appears.
/// </summary>
public sealed partial class Foe43Attack2Config : FoeAttackConfig
{
    /// <summary>The shield for each pupil, as a share of the foe's full health.</summary>
    [Read] public float healthRate { get; private set; }

    [Read] public float stayTime { get; private set; }
}

/// <summary>Settings of <see cref="Foe43Attack3"/>.</summary>
public sealed partial class Foe43Attack3Config : RisingBlotsConfig
{
    [Read] public Foe43Attack3MoveType moveType { get; private set; }
}

public enum Foe43Attack3MoveType
{
    DontBlink = 0,
    Blink = 1,
}

/// <summary>Settings of <see cref="Foe43Attack4"/>. The blot follows the hero for <c>warningTime</c>.</summary>
public sealed partial class Foe43Attack4Config : FoeBlinkAttackConfig
{
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    public float moveRange => range;

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}

/// <summary>Settings of <see cref="Foe43Attack5"/>. <c>count</c> is the number of drops.</summary>
public sealed partial class Foe43Attack5Config : FoeBlinkAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    [Read] public float interval { get; private set; }

    [Read] public string appearAni { get; private set; } = "jump2";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
    }
}

/// <summary>Settings of <see cref="Foe43Attack6"/>. Both lists repeat.</summary>
public sealed partial class Foe43Attack6Config : RisingBlotsConfig
{
    [Read("bullet")] public new List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public List<float> prepareTimes { get; private set; } = [];

    protected override bool HasOneBullet => false;

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(prepareTimes);
    }
}
