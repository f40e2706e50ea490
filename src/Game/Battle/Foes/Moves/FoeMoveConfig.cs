namespace Game.Battle;

/// <summary>How a foe comes near, and which attack follows. Lists have an entry for each foe of a group.</summary>
public class FoeMoveConfig : NSObject
{
    public string rangeType { get; private set; } = "";

    /// <summary>Hits can't launch the foe into the air while it moves.</summary>
    public bool ignoreHitfly { get; private set; }

    /// <summary>The distance to which the foe comes up to its target.</summary>
    public List<float> range { get; private set; } = [];

    /// <summary>The distance from which the foe attacks.</summary>
    public List<float> attackRange { get; private set; } = [];

    /// <summary>Degrees.</summary>
    public List<float> angle { get; private set; } = [];

    public float speed { get; private set; }

    /// <summary>The speed at which the steps of the walking animation look right.</summary>
    public float animeSpeed { get; private set; }

    public bool moveIgnoreTarget { get; private set; }

    /// <summary>Degrees within which the target has to be for an attack, half of them up and half down.</summary>
    public float attackAngle { get; private set; }

    public float moveAngle { get; private set; }

    public bool faceHero { get; private set; }

    /// <summary>The foe doesn't step back from a target that is too near.</summary>
    public bool disableAway { get; private set; }

    public bool disableAttack { get; private set; }

    /// <summary>Seconds after which the foe attacks from wherever it is.</summary>
    public float maxMoveTime { get; private set; }

    /// <summary>Seconds between attacks.</summary>
    public List<List<float>> cooldown { get; private set; } = [];

    /// <summary>Names of attacks.</summary>
    public List<List<string>> attack { get; private set; } = [];

    /// <summary>The first and the last entry of the part that repeats.</summary>
    public List<int> loopPart { get; private set; } = [];

    /// <summary>How the next attack is chosen, one of <see cref="FoeSelectAttackType"/>.</summary>
    public string select { get; private set; } = FoeSelectAttackType.sequence;

    public string cdSelect { get; private set; } = FoeSelectAttackType.sequence;

    public int resetDirectionType { get; private set; }

    /// <param name="index">Index of the battle, from 1.</param>
    public List<string> getAttack(int index) => attack[(index - 1) % attack.Count];

    /// <summary>The last list serves all further ones.</summary>
    public List<float> getCooldown(int index) => cooldown[Math.Min(index, cooldown.Count - 1)];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rangeType = parameters.stringValue("rangeType", FoeMoveRangeType.seq);
        ignoreHitfly = parameters.boolValue("ignoreHitfly");
        range = parameters.oneOrMoreFloats("range");
        attackRange = parameters.containsKey("attackRange") ? parameters.oneOrMoreFloats("attackRange") : [.. range];
        angle = parameters.oneOrMoreFloats("angle");
        speed = parameters.floatValue("speed");
        animeSpeed = parameters.floatValue("animeSpeed", speed);
        moveIgnoreTarget = parameters.boolValue("moveIgnoreTarget");
        attackAngle = parameters.floatValue("attackAngle", 180);
        moveAngle = parameters.floatValue("moveAngle", attackAngle);
        faceHero = parameters.boolValue("faceHero");
        disableAway = parameters.boolValue("disableAway");
        disableAttack = parameters.boolValue("disableAttack");
        maxMoveTime = parameters.floatValue("maxMoveTime", IC.NearInfinity);
        cooldown = parameters.listsOrOne("cooldown", static entry => ObjectConvert.toFloat(entry), 0);
        attack = parameters.listsOrOne("attack", static entry => ObjectConvert.toString(entry, "")!, "attack");
        loopPart = parameters.intListValue("loopPart");
        select = parameters.stringValue("select", FoeSelectAttackType.sequence);
        cdSelect = parameters.stringValue("cdSelect", FoeSelectAttackType.sequence);
        resetDirectionType = parameters.intValue("resetDirectionType");
    }
}
