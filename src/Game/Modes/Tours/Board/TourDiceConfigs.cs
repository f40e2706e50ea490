namespace Game.Modes;

/// <summary>A multiplier: a roll costs that many dice and pays that many times its reward.</summary>
public sealed partial class TourDiceRateConfig : NSConfigObject
{
    /// <summary>The house that unlocks the multiplier.</summary>
    [Read] public int unlockHouse { get; private set; }

    public List<TourRateConfig> rate { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        rate = [.. parameters.objectListValue<TourRateConfig>("rate").OrderBy(static step => step.start)];
}

/// <summary>With <see cref="start"/> dice or more, the multiplier may be <see cref="max"/>.</summary>
public sealed partial class TourRateConfig : NSConfigObject
{
    [Read] public int start { get; private set; }
    [Read] public int max { get; private set; }
}

public sealed partial class TourDiceAutoConfig : NSConfigObject
{
    /// <summary>The total level of all parts of all houses that unlocks the automatic roll.</summary>
    [Read] public int unlockPartLevel { get; private set; }
}

/// <summary>The results of a new player's first rolls.</summary>
public sealed partial class TourDiceSequenceConfig : NSConfigObject
{
    [Read] public List<int> list { get; private set; } = [];
}
