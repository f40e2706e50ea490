namespace Game.Battle;

/// <summary>What counts in a trial of endurance.</summary>
public sealed class HpParametersConfig : NSConfigObject
{
    /// <summary>Score for each point of damage.</summary>
    public double x { get; private set; }

    /// <summary>Score for each second.</summary>
    public double y { get; private set; }

    /// <summary>What the hero loses each second.</summary>
    public double z { get; private set; }

    /// <summary>More than this wins.</summary>
    public float targetScore { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        x = parameters.doubleValue("x");
        y = parameters.doubleValue("y");
        z = parameters.doubleValue("z");
        targetScore = parameters.floatValue("targetScore");
    }
}
