namespace Game.Modes;

/// <summary>The guessing game of a raid. Its result is drawn before the first bag is opened.</summary>
public sealed class TourRobConfig : NSConfigObject
{
    /// <summary>Number of equal bags that ends the game.</summary>
    public int count { get; private set; }

    /// <summary>The smallest and the largest number of picks in a game.</summary>
    public List<int> step { get; private set; } = [];

    public List<TourRobProbConfig> probability { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        count = parameters.intValue("count");
        step = parameters.intListValue("step");
        probability = parameters.objectListValue<TourRobProbConfig>("probability");
    }

    public TourRobProbConfig? getRobProbConfig(int id) => probability.Find(outcome => outcome.id == id);

    public TourRobProbConfig? getMaxRobRateConfig() =>
        probability.Where(static outcome => outcome.rate > 0).MaxBy(static outcome => outcome.rate);
}

/// <summary>A possible result of a raid.</summary>
public sealed class TourRobProbConfig : NSWeightObject
{
    public float rate { get; private set; }

    /// <summary>Number of bags, of twelve, that contain it.</summary>
    public int count { get; private set; }

    public string url { get; private set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rate = parameters.floatValue("rate");
        count = parameters.intValue("count");
        url = parameters.stringValue("url", null) ?? "";
    }
}
