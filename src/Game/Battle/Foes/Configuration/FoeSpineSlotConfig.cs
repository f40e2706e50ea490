namespace Game.Battle;

/// <summary>A slot of the skeleton, and what it holds.</summary>
public sealed partial class FoeSpineSlotConfig : NSConfigObject
{
    [Read] public string? slot { get; private set; }

    [Read] public string? attachment { get; private set; }
}
