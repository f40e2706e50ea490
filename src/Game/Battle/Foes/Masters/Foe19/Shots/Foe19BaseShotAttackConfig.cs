namespace Game.Battle;

/// <summary>
/// Settings of attacks with single shots. Shots without an entry in the lists use <c>prepareTime</c> and <c>bullet</c>.
/// </summary>
public abstract class Foe19BaseShotAttackConfig : FoeShootAttackConfig
{
    public List<float> prepareTimes { get; private set; } = [];

    /// <summary>One bullet for each entry of <see cref="prepareTimes"/>.</summary>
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
