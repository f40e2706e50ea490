namespace Game.Battle;

/// <summary>How a foe comes onto the field.</summary>
public class FoePrepareConfig : NSObject
{
    public float speed { get; private set; }

    /// <summary>Seconds that the ground is marked before the foe lands on it.</summary>
    public float warningTime { get; private set; }

    /// <summary>Width of the marked ground. The landing hits whoever stands on it.</summary>
    public float damageWidth { get; private set; }

    /// <summary>Number of marks that the landing leaves on whom it hits.</summary>
    public int signCount { get; private set; }

    /// <summary>The entrance ends with the animation event that shows the foe.</summary>
    public bool overByEvent { get; private set; }

    public List<FoePrepareBaseConfig> targetBase { get; private set; } = [];

    public List<FoePointConfig> point { get; private set; } = [];

    /// <summary>How the next <see cref="point"/> is chosen, one of <see cref="FoeSelectAttackType"/>.</summary>
    public string select { get; private set; } = "";

    public List<int> loopPart { get; private set; } = [];

    /// <summary>Distances from the unit of <see cref="movePendType"/>, for an entrance without a <see cref="point"/>.</summary>
    public List<float> distance { get; private set; } = [];

    public float attackRate { get; private set; }

    /// <summary>The unit from which the foe's place is counted, one of <see cref="FoeMovePendType"/>.</summary>
    public string movePendType { get; private set; } = "";

    public bool ignorePrevState { get; private set; }

    /// <summary>How the place is chosen, one of <see cref="FoeHiddenType"/>.</summary>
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
