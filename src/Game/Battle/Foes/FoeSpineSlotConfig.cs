using Game.Core;

namespace Game.Battle.Foes;

/// <summary>One thing that a foe wears.</summary>
// TODO: foes - configuration
public partial class FoeSpineSlotConfig : NSObject
{
    public string? slot { get; set; }

    public string? attachment { get; set; }
}
