namespace Game.Battle;

/// <summary>A strike.</summary>
public class FoeMeleeAttackConfig : FoeAttackConfig;
