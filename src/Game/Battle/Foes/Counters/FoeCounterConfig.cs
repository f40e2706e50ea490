namespace Game.Battle;

/// <summary>When a foe strikes back, and how.</summary>
public sealed partial class FoeCounterConfig : NSConfigObject
{
    [Read] public FoeCounterTriggerConfig trigger { get; private set; } = new();

    /// <summary>The roles of states in which the triggers count; empty for all.</summary>
    [Read] public List<string> state { get; private set; } = [];

    [Read] public bool displayUI { get; private set; }

    [Read] public List<string> attack { get; private set; } = [];
}
