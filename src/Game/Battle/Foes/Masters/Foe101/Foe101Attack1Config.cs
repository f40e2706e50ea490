namespace Game.Battle;

/// <summary>Settings of <see cref="Foe101Attack1"/>.</summary>
public sealed class Foe101Attack1Config : FoeAttackConfig
{
    public BulletConfig? bullet { get; private set; }

    public string? disappearAni { get; private set; }

    public string? appearAni { get; private set; }

    /// <summary>Seconds between the attacks of two copies.</summary>
    public float indexDelay { get; private set; }

    /// <summary>The wind-up before the oar is called back.</summary>
    public string? backPrepareName { get; private set; }

    public float backPrepareTime { get; private set; }

    public string? backName { get; private set; }

    /// <summary>Seconds from the call to the end of the attack.</summary>
    public float backWaitTime { get; private set; }

    /// <summary>Where the foe lands, counted from the target's feet. A copy uses the entry with its own number.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bullet = parameters.bulletValue("bullet");
        disappearAni = parameters.stringValue("disappearAni", null);
        appearAni = parameters.stringValue("appearAni", null);
        indexDelay = parameters.floatValue("indexDelay");
        backPrepareName = parameters.stringValue("backPrepareName", null);
        backPrepareTime = parameters.floatValue("backPrepareTime");
        backName = parameters.stringValue("backName", null);
        backWaitTime = parameters.floatValue("backWaitTime");
        pos = parameters.vec2ListValue("pos");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bullet);
        limits.NotEmpty(pos);
    }
}
