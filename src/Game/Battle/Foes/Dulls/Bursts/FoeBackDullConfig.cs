namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBackDull"/>.</summary>
public class FoeBackDullConfig : FoeDullConfig
{
    public int triggerCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
    }
}
