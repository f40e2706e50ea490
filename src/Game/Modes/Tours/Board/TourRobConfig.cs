namespace Game.Modes;

/// <summary>The guessing game of a raid. Its result is drawn before the first bag is opened.</summary>
public sealed partial class TourRobConfig : NSConfigObject
{
    /// <summary>Number of equal bags that ends the game.</summary>
    [Read] public int count { get; private set; }

    /// <summary>The smallest and the largest number of picks in a game.</summary>
    [Read] public List<int> step { get; private set; } = [];

    [Read] public List<TourRobProbConfig> probability { get; private set; } = [];

    public TourRobProbConfig? getRobProbConfig(int id) => probability.Find(outcome => outcome.id == id);

    public TourRobProbConfig? getMaxRobRateConfig() =>
        probability.Where(static outcome => outcome.rate > 0).MaxBy(static outcome => outcome.rate);
}

/// <summary>A possible result of a raid.</summary>
public sealed partial class TourRobProbConfig : NSWeightObject
{
    [Read] public float rate { get; private set; }

    /// <summary>Number of bags, of twelve, that contain it.</summary>
    [Read] public int count { get; private set; }

    [Read] public string url { get; private set; } = "";
}
