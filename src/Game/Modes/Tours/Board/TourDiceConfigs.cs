namespace Game.Modes;

/// <summary>A multiplier: a roll costs that many dice and pays that many times its reward.</summary>
public sealed class TourDiceRateConfig : NSConfigObject
{
    /// <summary>The house that unlocks the multiplier.</summary>
    public int unlockHouse { get; private set; }

    public List<TourRateConfig> rate { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        unlockHouse = parameters.intValue("unlockHouse");
        rate = [.. parameters.objectListValue<TourRateConfig>("rate").OrderBy(static step => step.start)];
    }
}

/// <summary>With <see cref="start"/> dice or more, the multiplier may be <see cref="max"/>.</summary>
public sealed class TourRateConfig : NSConfigObject
{
    public int start { get; private set; }
    public int max { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (start, max) = (parameters.intValue("start"), parameters.intValue("max"));
}

public sealed class TourDiceAutoConfig : NSConfigObject
{
    /// <summary>The total level of all parts of all houses that unlocks the automatic roll.</summary>
    public int unlockPartLevel { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        unlockPartLevel = parameters.intValue("unlockPartLevel");
}

/// <summary>The results of a new player's first rolls.</summary>
public sealed class TourDiceSequenceConfig : NSConfigObject
{
    public List<int> list { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => list = parameters.intListValue("list");
}
