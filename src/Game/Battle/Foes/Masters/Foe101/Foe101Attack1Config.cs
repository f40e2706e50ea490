namespace Game.Battle;

/// <summary>Settings of <see cref="Foe101Attack1"/>.</summary>
public sealed partial class Foe101Attack1Config : FoeAttackConfig
{
    public BulletConfig? bullet { get; private set; }

    [Read] public string? disappearAni { get; private set; }

    [Read] public string? appearAni { get; private set; }

    /// <summary>Seconds between the attacks of two copies.</summary>
    [Read] public float indexDelay { get; private set; }

    /// <summary>The wind-up before the oar is called back.</summary>
    [Read] public string? backPrepareName { get; private set; }

    [Read] public float backPrepareTime { get; private set; }

    [Read] public string? backName { get; private set; }

    /// <summary>Seconds from the call to the end of the attack.</summary>
    [Read] public float backWaitTime { get; private set; }

    /// <summary>Where the foe lands, counted from the target's feet. A copy uses the entry with its own number.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bullet = parameters.bulletValue("bullet");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bullet);
        limits.NotEmpty(pos);
    }
}
