namespace Game.Battle;

/// <summary>
/// What a hit does to the foe besides hurting it. The lists have an entry for each rank of foes; the last one serves the rest.
/// </summary>
public class BuffEffectConfig : NSConfigObject
{
    /// <summary>Seconds that it is out of the fight.</summary>
    public List<float> buffTime { get; private set; } = [];

    /// <summary>How fast it flies off.</summary>
    public List<Vector2> speed { get; private set; } = [];

    /// <summary>So much that may be more or less.</summary>
    public List<Vector2> deltaSpeed { get; private set; } = [];

    /// <summary>Seconds that it is pushed or held.</summary>
    public float effectTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        buffTime = parameters.floatListValue("buffTime");
        speed = Speeds(parameters, "speed");
        deltaSpeed = Speeds(parameters, "deltaSpeed");
        effectTime = parameters.floatValue("effectTime");
    }

    /// <summary>A list of pairs, or one pair for all.</summary>
    private static List<Vector2> Speeds(Dictionary<string, object?>? parameters, string key) =>
        parameters.listValue(key) is [not List<object?>, ..] ? [parameters.vec2Value(key)] : parameters.vec2ListValue(key);
}
