namespace Game.Battle;

/// <summary>Settings of <see cref="FoeTumbleDull"/>.</summary>
public sealed class FoeTumbleDullConfig : FoeDullConfig
{
    public int triggerCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
    }
}
