namespace Game.Battle;

/// <summary>Leaps back and leaves something behind.</summary>
public sealed class FoeBackBombDullConfig : FoeDullConfig
{
    public int triggerCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
    }
}
