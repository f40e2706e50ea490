namespace Game.Battle;

/// <summary>Single shots. Those that take no entry of the lists have <c>prepareTime</c> and <c>bullet</c>.</summary>
public abstract class Foe19BaseShotAttackConfig : FoeShootAttackConfig
{
    public List<float> prepareTimes { get; private set; } = [];

    /// <summary>Each belongs to the entry of <see cref="prepareTimes"/> at its place.</summary>
    public List<BulletConfig?> bullets { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareTimes = parameters.floatListValue("prepareTimes");
        bullets = parameters.bulletListValue("bullets");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Holds(bullets, prepareTimes.Count);
        limits.Known(prepareTimes.Count > 0 ? bullets : [bullet], "bullet or bullets");
    }
}
