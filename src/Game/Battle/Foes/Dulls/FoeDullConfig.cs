namespace Game.Battle;

/// <summary>Settings of the pause after an attack.</summary>
public class FoeDullConfig : NSObject
{
    /// <summary>Hits can't launch the foe into the air during the pause.</summary>
    public bool ignoreHitfly { get; private set; }

    public float speed { get; private set; }

    public float awaySpeed { get; private set; }

    /// <summary>The distance that the foe keeps from its target.</summary>
    public List<float> range { get; private set; } = [];

    public List<float> angle { get; private set; } = [];

    /// <summary>Seconds, by the number of attacks so far.</summary>
    public List<float> dullTime { get; private set; } = [];

    /// <summary>Seconds, from the beginning of the pause, for which the foe rests and then keeps its distance.</summary>
    public float awayTime { get; private set; }

    public float maxAwayTime { get; private set; }

    public string dullName { get; private set; } = "";

    public string walkName { get; private set; } = "";

    public bool faceHero { get; private set; }

    public bool disableAway { get; private set; }

    /// <summary><see cref="awayTime"/> is multiplied by the number of foes, up to <see cref="maxAwayTime"/>.</summary>
    public bool timeByCount { get; private set; }

    public float attackRate { get; private set; }

    public FoeInvincibleConfig? invincible { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        ignoreHitfly = parameters.boolValue("ignoreHitfly");
        speed = parameters.floatValue("speed");
        awaySpeed = parameters.floatValue("awaySpeed", speed);
        range = parameters.oneOrMoreFloats("range");
        angle = parameters.floatListValue("angle");
        dullTime = parameters.oneOrMoreFloats("dullTime");
        awayTime = parameters.floatValue("awayTime");
        maxAwayTime = parameters.floatValue("maxAwayTime", awayTime);
        dullName = parameters.stringValue("dullName", "dull");
        walkName = parameters.stringValue("walkName", "walk");
        faceHero = parameters.boolValue("faceHero");
        disableAway = parameters.boolValue("disableAway");
        timeByCount = parameters.boolValue("timeByCount");
        attackRate = parameters.floatValue("attackRate");
        invincible = parameters.objectIfThere<FoeInvincibleConfig>("invincible");
    }
}
