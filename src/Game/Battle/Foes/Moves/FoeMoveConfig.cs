namespace Game.Battle;

/// <summary>How a foe comes near, and which attack follows. Lists have an entry for each foe of a group.</summary>
public partial class FoeMoveConfig : NSObject
{
    [Read] public string rangeType { get; private set; } = FoeMoveRangeType.seq;

    /// <summary>Hits can't launch the foe into the air while it moves.</summary>
    [Read] public bool ignoreHitfly { get; private set; }

    /// <summary>The distance to which the foe comes up to its target.</summary>
    public List<float> range { get; private set; } = [];

    /// <summary>The distance from which the foe attacks.</summary>
    public List<float> attackRange { get; private set; } = [];

    /// <summary>Degrees.</summary>
    public List<float> angle { get; private set; } = [];

    [Read] public float speed { get; private set; }

    /// <summary>The speed at which the steps of the walking animation look right.</summary>
    public float animeSpeed { get; private set; }

    [Read] public bool moveIgnoreTarget { get; private set; }

    /// <summary>Degrees within which the target has to be for an attack, half of them up and half down.</summary>
    [Read] public float attackAngle { get; private set; } = 180;

    public float moveAngle { get; private set; }

    [Read] public bool faceHero { get; private set; }

    /// <summary>The foe doesn't step back from a target that is too near.</summary>
    [Read] public bool disableAway { get; private set; }

    [Read] public bool disableAttack { get; private set; }

    /// <summary>Seconds after which the foe attacks from wherever it is.</summary>
    [Read] public float maxMoveTime { get; private set; } = IC.NearInfinity;

    /// <summary>Seconds between attacks.</summary>
    public List<List<float>> cooldown { get; private set; } = [];

    /// <summary>Names of attacks.</summary>
    public List<List<string>> attack { get; private set; } = [];

    /// <summary>The first and the last entry of the part that repeats.</summary>
    [Read] public List<int> loopPart { get; private set; } = [];

    /// <summary>How the next attack is chosen, one of <see cref="FoeSelectAttackType"/>.</summary>
    [Read] public string select { get; private set; } = FoeSelectAttackType.sequence;

    [Read] public string cdSelect { get; private set; } = FoeSelectAttackType.sequence;

    [Read] public int resetDirectionType { get; private set; }

    /// <param name="index">Index of the battle, from 1.</param>
    public List<string> getAttack(int index) => attack[(index - 1) % attack.Count];

    /// <summary>The last list serves all further ones.</summary>
    public List<float> getCooldown(int index) => cooldown[Math.Min(index, cooldown.Count - 1)];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        range = parameters.oneOrMoreFloats("range");
        attackRange = parameters.containsKey("attackRange") ? parameters.oneOrMoreFloats("attackRange") : [.. range];
        angle = parameters.oneOrMoreFloats("angle");
        animeSpeed = parameters.floatValue("animeSpeed", speed);
        moveAngle = parameters.floatValue("moveAngle", attackAngle);
        cooldown = parameters.listsOrOne("cooldown", static entry => ObjectConvert.toFloat(entry), 0);
        attack = parameters.listsOrOne("attack", static entry => ObjectConvert.toString(entry, "")!, "attack");
    }
}
