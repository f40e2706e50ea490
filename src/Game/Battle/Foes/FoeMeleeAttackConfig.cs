using Game.Core;

namespace Game.Battle.Foes;

/// <summary>A strike.</summary>
public class FoeMeleeAttackConfig : FoeAttackConfig;
