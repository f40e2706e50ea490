namespace Game.Battle;

/// <summary>The leader lets its company attack in rounds.</summary>
public sealed partial class FoeGroupAttack1Config : FoeAttackConfig
{
    /// <summary>Numbers that are dealt out at random to the foes that attack.</summary>
    [Read] public List<int> atkIndex { get; private set; } = [];

    // These have an entry for each kind of round; attackSeq orders the kinds.
    public List<int> foeCount { get; private set; } = [];

    public List<List<string>> attack { get; private set; } = [];

    public List<float> atkTimes { get; private set; } = [];

    /// <summary>Orders of the kinds of rounds. One order is drawn for each attack.</summary>
    public List<List<int>> attackSeq { get; private set; } = [];

    /// <summary>Seconds between the last round and the end of the attack.</summary>
    [Read] public float stayTime { get; private set; }

    [Read] public FoeGroupAttack1ExtraConfig? extra { get; private set; }

    /// <summary>No foe attacks twice.</summary>
    [Read] public bool excludeAtkFoe { get; private set; }

    /// <summary>The leader walks beside the target during the rounds.</summary>
    [Read] public bool canMove { get; private set; }

    /// <summary>The attack ends without waiting for the others.</summary>
    [Read] public bool waitMove { get; private set; }

    /// <summary>Orders for foes with a certain body, by the body's id. They take the place of the rounds.</summary>
    [Read] public Dictionary<int, FoeGroupAttack1PropertyConfig> property { get; private set; } = [];

    /// <summary>One of <see cref="FoeGroupSelectType"/>.</summary>
    [Read] public string selectType { get; private set; } = FoeGroupSelectType.NearFromHero;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foeCount = parameters.oneOrMore("foeCount", static entry => ObjectConvert.toInt(entry), 1);
        attack = parameters.listsOrOne("attack", static entry => ObjectConvert.toString(entry, "")!, "attack");
        attackSeq = parameters.listsOrOne("attackSeq", static entry => ObjectConvert.toInt(entry), 0);
        atkTimes = parameters.oneOrMoreFloats("atkTimes", atkTime);
    }
}

/// <summary>Whom a leader sends first.</summary>
public static class FoeGroupSelectType
{
    public const string NearFromHero = "nearFromHero";
    public const string FarFromHero = "farFromHero";
    public const string Random = "random";
}
