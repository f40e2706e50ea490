namespace Game.Battle;

/// <summary>What a kind of foe wears on its skeleton.</summary>
public sealed class FoeSpineConfig : NSConfigObject
{
    /// <summary>A prefix for the names of the attack animations, for skeletons that several kinds share.</summary>
    public string? type { get; private set; }

    public List<FoeSpineSlotConfig> slots { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", null);
        slots = parameters.objectListValue<FoeSpineSlotConfig>("slots");
    }
}
