namespace Game.Battle;

/// <summary>Shots of several kinds in turn.</summary>
public sealed class FoeShootAttack2Config : FoeAttackConfig
{
    /// <summary>By strike, over and over.</summary>
    public List<float> prepareTimes { get; private set; } = [];

    /// <summary>By strike, over and over.</summary>
    public List<float> waitingTimes { get; private set; } = [];

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>The shots come when the figure says so, not as soon as the foe winds up.</summary>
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
