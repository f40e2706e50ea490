namespace Game.Battle;

/// <summary>When a foe strikes back, and how.</summary>
public sealed class FoeCounterConfig : NSConfigObject
{
    public FoeCounterTriggerConfig trigger { get; private set; } = new();

    /// <summary>The roles in which it counts; all when there are none.</summary>
    public List<string> state { get; private set; } = [];

    public bool displayUI { get; private set; }

    public List<string> attack { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        trigger = parameters.objectValue<FoeCounterTriggerConfig>("trigger");
        state = parameters.stringListValue("state");
        displayUI = parameters.boolValue("displayUI");
        attack = parameters.stringListValue("attack");
    }
}
