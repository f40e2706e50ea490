namespace Game.Battle;

/// <summary>Settings that all skills have which answer with a row of shots.</summary>
public abstract class FoeVolleyCounterConfig : NSConfigObject
{
    /// <summary>Seconds between two shots.</summary>
    public float interval { get; private set; }

    /// <summary>Number of shots in a row.</summary>
    public int count { get; private set; }

    /// <summary>Number of hits that bring one row.</summary>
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
