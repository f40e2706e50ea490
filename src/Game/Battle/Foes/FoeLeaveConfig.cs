using Game.Core;

namespace Game.Battle.Foes;

/// <summary>When a foe has enough.</summary>
// TODO: foes - configuration
public partial class FoeLeaveConfig : NSObject
{
    public float time { get; protected set; }
}
