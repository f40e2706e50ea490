namespace Game.Battle;

/// <summary>The settings that all attacks of foes have.</summary>
public class FoeAttackConfig : FoeStateConfig
{
    public string? prepareName { get; private set; }

    public string? atkName { get; private set; }

    /// <summary>How far the attack reaches; 0 for the distance from which the foe attacks.</summary>
    public float range { get; private set; }

    /// <summary>One of <see cref="FoeRangeType"/>.</summary>
    public int rangeType { get; private set; }

    /// <summary>How fast the foe moves ahead while it strikes.</summary>
    public float speed { get; private set; }

    /// <summary>Number of strikes; below 1 there is one.</summary>
    public int count { get; private set; }

    public double attackRate { get; private set; } = 1;

    /// <summary>The foe can run past its target.</summary>
    public bool moveIgnoreTarget { get; private set; }

    /// <summary>The most seconds for which a boss winds up and warns when it strikes as soon as it gets up.</summary>
    public float hitflyWarningTime { get; private set; }

    public float waitingTime { get; private set; }

    /// <summary>Seconds that the ground is marked.</summary>
    public float warningTime { get; private set; }

    /// <summary>Seconds of winding up; 0 for as long as the animation takes. The same goes for <see cref="atkTime"/>.</summary>
    public float prepareTime { get; private set; }

    public float atkTime { get; private set; }

    public float moveTime { get; private set; }

    /// <summary>Seconds of the pause after the attack, for a foe without a configuration for that pause.</summary>
    public float dullTime { get; private set; }

    /// <summary>The name of the pause that follows.</summary>
    public string dull { get; private set; } = State.Dull;

    /// <summary>The name of an attack that follows at once.</summary>
    public string? nextAttack { get; private set; }

    public bool disableDullEvent { get; private set; }

    /// <summary>How lists with an entry for each strike are read, one of <see cref="FoeSelectAttackType"/>.</summary>
    public string select { get; protected set; } = FoeSelectAttackType.sequence;

    public List<float> moveDistance { get; private set; } = [];

    /// <summary>
    /// The side of the target on which a foe that has vanished appears, as in <see cref="Foe.getTargetPosition"/>.
    /// </summary>
    public string? type { get; private set; }

    /// <summary>The foe first vanishes, and appears near its target.</summary>
    public bool blink { get; private set; }

    public bool ignoreStun { get; private set; }

    public bool ignoreLock { get; private set; }

    public int signCount { get; private set; }

    /// <summary>Hits can't launch the foe into the air while it winds up.</summary>
    public bool ignoreHitfly { get; private set; }

    public bool resetHitflyState { get; private set; }

    public List<string> atkNames { get; private set; } = [];

    public FoeAttackStunConfig? stun { get; private set; }

    public FoeAttackSuicideConfig? suicide { get; private set; }

    public FoeSummonConfig? summon { get; private set; }

    public DotConfig? dot { get; private set; }

    /// <summary>The attack's name without its stage. It tells which state class plays the attack.</summary>
    public string attackKey { get; set; } = "";

    /// <summary>What is wrong with its values, if anything. The content check refuses such a row, and the attack ends at once.</summary>
    public string? BrokenLimit { get; private set; }

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        var limits = new AttackLimits();
        StateLimits(limits);
        BrokenLimit = limits.Broken;
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareName = parameters.stringValue("prepareName", null);
        atkName = parameters.stringValue("atkName", null);
        range = parameters.floatValue("range");
        rangeType = FoeRangeType.Types.GetValueOrDefault(parameters.stringValue("rangeType", FoeRangeType.rectKey));
        speed = parameters.floatValue("speed");
        count = parameters.intValue("count");
        attackRate = parameters.doubleValue("attackRate", 1);
        moveIgnoreTarget = parameters.boolValue("moveIgnoreTarget");
        hitflyWarningTime = parameters.floatValue("hitflyWarningTime", 0.5f);
        waitingTime = parameters.floatValue("waitingTime");
        warningTime = parameters.floatValue("warningTime");
        prepareTime = parameters.floatValue("prepareTime");
        atkTime = parameters.floatValue("atkTime");
        moveTime = parameters.floatValue("moveTime");
        dullTime = parameters.floatValue("dullTime");
        dull = parameters.stringValue("dull", State.Dull);
        nextAttack = parameters.stringValue("nextAttack", null);
        disableDullEvent = parameters.boolValue("disableDullEvent");
        select = parameters.stringValue("select", FoeSelectAttackType.sequence);
        moveDistance = parameters.oneOrMoreFloats("moveDistance");
        type = parameters.stringValue("type", null);
        blink = parameters.boolValue("blink");
        ignoreStun = parameters.boolValue("ignoreStun");
        ignoreLock = parameters.boolValue("ignoreLock");
        signCount = parameters.intValue("signCount");
        ignoreHitfly = parameters.boolValue("ignoreHitfly");
        resetHitflyState = parameters.boolValue("resetHitflyState");
        atkNames = parameters.stringListValue("atkNames");
        stun = parameters.objectIfThere<FoeAttackStunConfig>("stun");
        suicide = parameters.objectIfThere<FoeAttackSuicideConfig>("suicide");
        summon = parameters.objectIfThere<FoeSummonConfig>("summon");
        dot = parameters.objectIfThere<DotConfig>("dot");
    }

    /// <summary>What its attack relies on: lists that are long enough, indexes that lead somewhere, times above 0.</summary>
    protected virtual void StateLimits(AttackLimits limits) { }
}
