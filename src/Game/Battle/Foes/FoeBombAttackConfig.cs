using Game.Core;

namespace Game.Battle.Foes;

/// <summary>Blows itself up.</summary>
public sealed class FoeBombAttackConfig : FoeAttackConfig;
