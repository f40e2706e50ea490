using Game.Core;

namespace Game.Battle.Foes;

/// <summary>What a kind of foe wears.</summary>
// TODO: foes - configuration
public partial class FoeSpineConfig : NSObject
{
    public List<FoeSpineSlotConfig> slots { get; set; } = [];
}
