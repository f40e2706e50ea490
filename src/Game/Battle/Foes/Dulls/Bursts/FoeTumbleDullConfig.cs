namespace Game.Battle;

/// <summary>Tumbles now and then.</summary>
public sealed class FoeTumbleDullConfig : FoeDullConfig
{
    public int triggerCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
    }
}
