using Game.Core;

namespace Game.Battle.Foes;

/// <summary>What a foe does in a rage.</summary>
// TODO: foes - configuration
public partial class FoeRageConfig : NSObject;
