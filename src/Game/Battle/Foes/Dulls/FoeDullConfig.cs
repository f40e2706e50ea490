namespace Game.Battle;

/// <summary>Settings of the pause after an attack.</summary>
public partial class FoeDullConfig : NSObject
{
    /// <summary>Hits can't launch the foe into the air during the pause.</summary>
    [Read] public bool ignoreHitfly { get; private set; }

    [Read] public float speed { get; private set; }

    public float awaySpeed { get; private set; }

    /// <summary>The distance that the foe keeps from its target.</summary>
    public List<float> range { get; private set; } = [];

    [Read] public List<float> angle { get; private set; } = [];

    /// <summary>Seconds, by the number of attacks so far.</summary>
    public List<float> dullTime { get; private set; } = [];

    /// <summary>Seconds, from the beginning of the pause, for which the foe rests and then keeps its distance.</summary>
    [Read] public float awayTime { get; private set; }

    public float maxAwayTime { get; private set; }

    [Read] public string dullName { get; private set; } = "dull";

    [Read] public bool faceHero { get; private set; }

    [Read] public bool disableAway { get; private set; }

    /// <summary><see cref="awayTime"/> is multiplied by the number of foes, up to <see cref="maxAwayTime"/>.</summary>
    [Read] public bool timeByCount { get; private set; }

    [Read] public float attackRate { get; private set; }

    [Read] public FoeInvincibleConfig? invincible { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        awaySpeed = parameters.floatValue("awaySpeed", speed);
        range = parameters.oneOrMoreFloats("range");
        dullTime = parameters.oneOrMoreFloats("dullTime");
        maxAwayTime = parameters.floatValue("maxAwayTime", awayTime);
    }
}
