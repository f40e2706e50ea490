namespace Game.Battle;

/// <summary>The class of attack settings for categories that name no other.</summary>
public class FoeMeleeAttackConfig : FoeAttackConfig;
