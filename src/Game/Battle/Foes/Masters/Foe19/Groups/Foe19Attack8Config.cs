namespace Game.Battle;

/// <summary>Settings of attacks with groups of arrows.</summary>
public class Foe19Attack8Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public Foe66Attack4BulletGroupConfig bulletGroup { get; private set; } = null!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        bulletGroup = parameters.objectValue<Foe66Attack4BulletGroupConfig>("bulletGroup");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        bulletGroup.StateLimits(limits);
    }
}

public sealed class Foe19Attack11Config : Foe19Attack8Config;
