using Game.Core;

namespace Game.Battle.Foes;

/// <summary>How a kind of foe appears.</summary>
// TODO: foes - configuration
public partial class FoePrepareConfig : NSObject
{
    /// <summary>Whom it brings.</summary>
    public FoeSummonConfig? summon { get; protected set; }
}
