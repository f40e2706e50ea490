namespace Game.Battle;

/// <summary>Settings of <see cref="Foe56Attack2"/>: a bolt for each strike. The last one serves all further strikes.</summary>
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
