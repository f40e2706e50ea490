namespace Game.Battle;

/// <summary>When a foe strikes back, and how.</summary>
public sealed class FoeCounterConfig : NSConfigObject
{
    public FoeCounterTriggerConfig trigger { get; private set; } = new();

    /// <summary>The roles of states in which the triggers count; empty for all.</summary>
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
