namespace Game.Battle;

/// <summary>One way to choose a place. Lists have an entry for each foe of a group.</summary>
public sealed class FoePointConfig : NSConfigObject
{
    /// <summary>Counted from the middle of the field instead of the unit's height.</summary>
    public bool center { get; private set; }

    /// <summary>So far it keeps from the ends of the field.</summary>
    public float space { get; private set; }

    /// <summary>Degrees.</summary>
    public List<float> angle { get; private set; } = [];

    public List<float> range { get; private set; } = [];

    /// <summary>Seconds.</summary>
    public List<float> delay { get; private set; } = [];

    /// <summary>One of <see cref="FoeHiddenType"/>.</summary>
    public string? type { get; set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        center = parameters.boolValue("center");
        space = parameters.floatValue("space");
        angle = parameters.oneOrMoreFloats("angle");
        range = parameters.oneOrMoreFloats("range");
        delay = parameters.oneOrMoreFloats("delay");
        type = parameters.stringValue("type", null);
    }
}
