namespace Game.Battle;

/// <summary>How a foe comes onto the field.</summary>
public class FoePrepareConfig : NSObject
{
    public float speed { get; private set; }

    /// <summary>Seconds that the ground is marked before the foe lands on it.</summary>
    public float warningTime { get; private set; }

    /// <summary>The width of that ground. Whoever stands on it is hit.</summary>
    public float damageWidth { get; private set; }

    /// <summary>Marks that the landing leaves.</summary>
    public int signCount { get; private set; }

    /// <summary>Over with the moment at which its figure shows itself.</summary>
    public bool overByEvent { get; private set; }

    public List<FoePrepareBaseConfig> targetBase { get; private set; } = [];

    public List<FoePointConfig> point { get; private set; } = [];

    /// <summary>Which <see cref="point"/> is next.</summary>
    public string select { get; private set; } = "";

    public List<int> loopPart { get; private set; } = [];

    /// <summary>From the unit that it moves with; used when there is no <see cref="point"/>.</summary>
    public List<float> distance { get; private set; } = [];

    public float attackRate { get; private set; }

    /// <summary>The unit that its place is counted from.</summary>
    public string movePendType { get; private set; } = "";

    public bool ignorePrevState { get; private set; }

    /// <summary>How the place is chosen.</summary>
    public string type { get; private set; } = "";

    public string? prepareName { get; private set; }

    public int resetDirectionType { get; private set; }

    public FoeSummonConfig? summon { get; private set; }

    public FoeInvincibleConfig? invincible { get; private set; }

    public bool warning => warningTime > 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        speed = parameters.floatValue("speed");
        warningTime = parameters.floatValue("warningTime");
        damageWidth = parameters.floatValue("damageWidth");
        signCount = parameters.intValue("signCount");
        overByEvent = parameters.boolValue("overByEvent");
        targetBase = parameters.objectListValue<FoePrepareBaseConfig>("targetBase");
        point = parameters.objectListValue<FoePointConfig>("point");
        select = parameters.stringValue("select", FoeSelectAttackType.loop);
        loopPart = parameters.intListValue("loopPart");
        distance = parameters.floatListValue("distance");
        attackRate = parameters.floatValue("attackRate", 1);
        movePendType = parameters.stringValue("movePendUnit", FoeMovePendType.Target);
        ignorePrevState = parameters.boolValue("ignorePreviousState");
        type = parameters.stringValue("type", FoeHiddenType.Balance);
        prepareName = parameters.stringValue("prepareName", null);
        resetDirectionType = parameters.intValue("resetDirectionType");
        summon = parameters.objectIfThere<FoeSummonConfig>("summon");
        invincible = parameters.objectIfThere<FoeInvincibleConfig>("invincible");
        foreach (var each in point)
            each.type ??= type;
    }
}
