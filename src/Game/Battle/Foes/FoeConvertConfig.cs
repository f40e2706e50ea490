using Game.Core;

namespace Game.Battle.Foes;

/// <summary>When a foe changes its way of fighting.</summary>
// TODO: foes - configuration
public partial class FoeConvertConfig : NSObject
{
    /// <summary>By the way of fighting that it changes from.</summary>
    public Dictionary<int, FoeConvertConditionConfig> objs { get; protected set; } = [];
}
