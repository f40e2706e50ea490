namespace Game.Battle;

/// <summary>A bolt for each strike. The last one stays.</summary>
public class Foe56Attack2Config : Foe56AttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bulletConfig);
    }
}
