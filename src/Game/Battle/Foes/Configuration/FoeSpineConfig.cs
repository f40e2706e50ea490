namespace Game.Battle;

/// <summary>What a kind of foe wears.</summary>
public sealed class FoeSpineConfig : NSConfigObject
{
    /// <summary>The beginning of the names of its strikes, for figures that serve several kinds.</summary>
    public string? type { get; private set; }

    public List<FoeSpineSlotConfig> slots { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", null);
        slots = parameters.objectListValue<FoeSpineSlotConfig>("slots");
    }
}
