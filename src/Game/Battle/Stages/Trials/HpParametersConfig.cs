namespace Game.Battle;

/// <summary>Settings of a trial of endurance.</summary>
public sealed class HpParametersConfig : NSConfigObject
{
    /// <summary>Points for each point of damage.</summary>
    public double x { get; private set; }

    /// <summary>Points for each second.</summary>
    public double y { get; private set; }

    /// <summary>Health that the hero loses each second.</summary>
    public double z { get; private set; }

    /// <summary>The run is won with more points than this.</summary>
    public float targetScore { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        x = parameters.doubleValue("x");
        y = parameters.doubleValue("y");
        z = parameters.doubleValue("z");
        targetScore = parameters.floatValue("targetScore");
    }
}
