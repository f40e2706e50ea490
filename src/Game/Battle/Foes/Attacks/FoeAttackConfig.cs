namespace Game.Battle;

/// <summary>The settings that all attacks of foes have.</summary>
public partial class FoeAttackConfig : FoeStateConfig
{
    [Read] public string? prepareName { get; private set; }

    [Read] public string? atkName { get; private set; }

    /// <summary>How far the attack reaches; 0 for the distance from which the foe attacks.</summary>
    [Read] public float range { get; private set; }

    /// <summary>One of <see cref="FoeRangeType"/>.</summary>
    public int rangeType { get; private set; }

    /// <summary>How fast the foe moves ahead while it strikes.</summary>
    [Read] public float speed { get; private set; }

    /// <summary>Number of strikes; below 1 there is one.</summary>
    [Read] public int count { get; private set; }

    [Read] public double attackRate { get; private set; } = 1;

    /// <summary>The foe can run past its target.</summary>
    [Read] public bool moveIgnoreTarget { get; private set; }

    /// <summary>The most seconds for which a boss winds up and warns when it strikes as soon as it gets up.</summary>
    [Read] public float hitflyWarningTime { get; private set; } = 0.5f;

    [Read] public float waitingTime { get; private set; }

    /// <summary>Seconds that the ground is marked.</summary>
    [Read] public float warningTime { get; private set; }

    /// <summary>Seconds of winding up; 0 for as long as the animation takes. The same goes for <see cref="atkTime"/>.</summary>
    [Read] public float prepareTime { get; private set; }

    [Read] public float atkTime { get; private set; }

    [Read] public float moveTime { get; private set; }

    /// <summary>Seconds of the pause after the attack, for a foe without a configuration for that pause.</summary>
    [Read] public float dullTime { get; private set; }

    /// <summary>The name of the pause that follows.</summary>
    [Read] public string dull { get; private set; } = State.Dull;

    /// <summary>The name of an attack that follows at once.</summary>
    [Read] public string? nextAttack { get; private set; }

    [Read] public bool disableDullEvent { get; private set; }

    /// <summary>How lists with an entry for each strike are read, one of <see cref="FoeSelectAttackType"/>.</summary>
    [Read] public string select { get; protected set; } = FoeSelectAttackType.sequence;

    public List<float> moveDistance { get; private set; } = [];

    /// <summary>
    /// The side of the target on which a foe that has vanished appears, as in <see cref="Foe.getTargetPosition"/>.
    /// </summary>
    [Read] public string? type { get; private set; }

    /// <summary>The foe first vanishes, and appears near its target.</summary>
    [Read] public bool blink { get; private set; }

    [Read] public bool ignoreStun { get; private set; }

    [Read] public bool ignoreLock { get; private set; }

    [Read] public int signCount { get; private set; }

    /// <summary>Hits can't launch the foe into the air while it winds up.</summary>
    [Read] public bool ignoreHitfly { get; private set; }

    [Read] public bool resetHitflyState { get; private set; }

    [Read] public List<string> atkNames { get; private set; } = [];

    [Read] public FoeAttackStunConfig? stun { get; private set; }

    [Read] public FoeAttackSuicideConfig? suicide { get; private set; }

    [Read] public FoeSummonConfig? summon { get; private set; }

    [Read] public DotConfig? dot { get; private set; }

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
        rangeType = FoeRangeType.Types.GetValueOrDefault(parameters.stringValue("rangeType", FoeRangeType.rectKey));
        moveDistance = parameters.oneOrMoreFloats("moveDistance");
    }

    /// <summary>What its attack relies on: lists that are long enough, indexes that lead somewhere, times above 0.</summary>
    protected virtual void StateLimits(AttackLimits limits) { }
}
