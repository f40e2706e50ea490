namespace Game.Battle.Skills;

/// <summary>Shows that a unit is healed.</summary>
// TODO: unit effects
public partial class UnitHealSkill : SkillInterval;
