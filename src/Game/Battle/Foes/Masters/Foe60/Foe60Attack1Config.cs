namespace Game.Battle;

/// <summary>A thrown book.</summary>
public sealed class Foe60Attack1Config : FoeShootAttackConfig
{
    /// <summary>Seconds that each page waits longer than the one before him.</summary>
    public float interval { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bullet);
}
