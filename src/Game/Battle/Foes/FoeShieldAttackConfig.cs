using Game.Core;

namespace Game.Battle.Foes;

/// <summary>Renews its shield.</summary>
public sealed class FoeShieldAttackConfig : FoeAttackConfig;
