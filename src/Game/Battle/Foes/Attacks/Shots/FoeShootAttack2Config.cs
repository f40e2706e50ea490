namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack2"/>.</summary>
public sealed class FoeShootAttack2Config : FoeAttackConfig
{
    /// <summary>Seconds for each strike. The list repeats.</summary>
    public List<float> prepareTimes { get; private set; } = [];

    /// <summary>Seconds for each strike. The list repeats.</summary>
    public List<float> waitingTimes { get; private set; } = [];

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>The shots come with an animation event, not as soon as the foe winds up.</summary>
    public bool createBulletByEvent { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        createBulletByEvent = parameters.boolValue("createBulletByEvent");
        prepareTimes = parameters.floatListValue("prepareTimes");
        waitingTimes = parameters.floatListValue("waitingTimes");
        bulletConfig = parameters.bulletListValue("bullet");
    }
}
