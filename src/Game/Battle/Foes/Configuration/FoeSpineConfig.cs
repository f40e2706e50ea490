namespace Game.Battle;

/// <summary>What a kind of foe wears on its skeleton.</summary>
public sealed partial class FoeSpineConfig : NSConfigObject
{
    /// <summary>A prefix for the names of the attack animations, for skeletons that several kinds share.</summary>
    [Read] public string? type { get; private set; }

    [Read] public List<FoeSpineSlotConfig> slots { get; private set; } = [];
}
