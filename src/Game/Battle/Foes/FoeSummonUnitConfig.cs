using Game.Core;

namespace Game.Battle.Foes;

/// <summary>One foe that another one brings; the id is its kind.</summary>
// TODO: foes - configuration
public partial class FoeSummonUnitConfig : NSConfigObject;
