namespace Game.Battle;

/// <summary>What all skills have that answer with a row of shots.</summary>
public abstract class FoeVolleyCounterConfig : NSConfigObject
{
    /// <summary>Seconds between two shots.</summary>
    public float interval { get; private set; }

    /// <summary>Shots of a volley.</summary>
    public int count { get; private set; }

    /// <summary>So many hits bring one.</summary>
    public int triggerCount { get; private set; }

    public double attackRate { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        count = parameters.intValue("count");
        triggerCount = parameters.intValue("triggerCount");
        attackRate = parameters.doubleValue("attackRate", 1);
    }
}
