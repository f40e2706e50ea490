namespace Game.Battle;

/// <summary>
/// The effects of a hit on a foe besides its damage. The lists have an entry for each rank of foes; the last one is used for all
/// further ranks.
/// </summary>
public partial class BuffEffectConfig : NSConfigObject
{
    /// <summary>Seconds for which the foe cannot fight.</summary>
    [Read] public List<float> buffTime { get; private set; } = [];

    /// <summary>The speed with which the foe is thrown.</summary>
    public List<Vector2> speed { get; private set; } = [];

    /// <summary>The greatest random difference from <see cref="speed"/>.</summary>
    public List<Vector2> deltaSpeed { get; private set; } = [];

    /// <summary>Seconds for which the foe is pushed or held.</summary>
    [Read] public float effectTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        speed = Speeds(parameters, "speed");
        deltaSpeed = Speeds(parameters, "deltaSpeed");
    }

    /// <summary>Reads a list of pairs, or one pair for all ranks.</summary>
    private static List<Vector2> Speeds(Dictionary<string, object?>? parameters, string key) =>
        parameters.listValue(key) is [not List<object?>, ..] ? [parameters.vec2Value(key)] : parameters.vec2ListValue(key);
}
