namespace Game.Battle;

/// <summary>Settings of a pause in which the foe reacts to too many hits.</summary>
public abstract class FoeBaseTouchyDullConfig : FoeDullConfig
{
    /// <summary>The number of hits to which the foe reacts.</summary>
    public int triggerCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
    }
}
