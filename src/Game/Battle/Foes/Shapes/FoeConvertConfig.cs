namespace Game.Battle;

/// <summary>When the foe changes its stage, and in which order.</summary>
public sealed partial class FoeConvertConfig : NSConfigObject
{
    /// <summary>What ends each stage, by its number.</summary>
    [Read("list")] public Dictionary<int, FoeConvertConditionConfig> objs { get; private set; } = [];

    /// <summary>The order of the stages, which repeats.</summary>
    [Read] public List<int> followup { get; private set; } = [];

    /// <summary>A change that is due breaks off an attack or the pause after it. Otherwise it waits until both are over.</summary>
    [Read] public bool atOnce { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        followup.RemoveAll(stage => !objs.ContainsKey(stage));
}
