namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack14"/>.</summary>
public sealed class Foe90Attack14Config : Foe90StampConfig
{
    public List<Foe90Attack14BulletConfig> bullet { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bullet = parameters.objectListValue<Foe90Attack14BulletConfig>("bullet");
    }

    protected override void StateLimits(AttackLimits limits) => bullet.ForEach(entry => limits.Known(entry.bullet));
}

/// <summary>One burst, with its times in seconds.</summary>
public sealed class Foe90Attack14BulletConfig : NSConfigObject
{
    public BulletConfig? bullet { get; private set; }

    public float prepareTime { get; private set; }

    public float aimTime { get; private set; }

    public float wariningTime { get; private set; }

    public float duration { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bullet = parameters.bulletValue("bullet");
        prepareTime = parameters.floatValue("prepareTime");
        aimTime = parameters.floatValue("aimTime");
        wariningTime = parameters.floatValue("warningTime");
        duration = parameters.floatValue("duration");
    }
}
