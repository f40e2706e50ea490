namespace Game.Battle;

/// <summary>Settings of <see cref="Foe60Attack1"/>.</summary>
public sealed class Foe60Attack1Config : FoeShootAttackConfig
{
    /// <summary>Seconds between the throws of two pages.</summary>
    public float interval { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bullet);
}
