namespace Game.Battle;

/// <summary>Leaps back now and then.</summary>
public class FoeBackDullConfig : FoeDullConfig
{
    public int triggerCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
    }
}
