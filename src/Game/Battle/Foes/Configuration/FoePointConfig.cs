namespace Game.Battle;

/// <summary>One way to choose a place around a unit. Lists have an entry for each foe of a group.</summary>
public sealed partial class FoePointConfig : NSConfigObject
{
    /// <summary>The place's height is counted from the middle of the field, not from the unit.</summary>
    [Read] public bool center { get; private set; }

    /// <summary>The place is counted as if the unit stood at least this far from the end of the field behind it.</summary>
    [Read] public float space { get; private set; }

    /// <summary>Degrees.</summary>
    public List<float> angle { get; private set; } = [];

    public List<float> range { get; private set; } = [];

    /// <summary>Seconds.</summary>
    public List<float> delay { get; private set; } = [];

    /// <summary>One of <see cref="FoeHiddenType"/>.</summary>
    [Read] public string? type { get; set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        angle = parameters.oneOrMoreFloats("angle");
        range = parameters.oneOrMoreFloats("range");
        delay = parameters.oneOrMoreFloats("delay");
    }
}
