namespace Game.Battle;

/// <summary>Settings of a pause in which the foe leaps back and leaves something behind. No pause uses them yet.</summary>
public sealed class FoeBackBombDullConfig : FoeDullConfig
{
    public int triggerCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
    }
}
