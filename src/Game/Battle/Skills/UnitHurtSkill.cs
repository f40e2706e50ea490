namespace Game.Battle.Skills;

/// <summary>Shows where a hit landed.</summary>
// TODO: unit effects
public partial class UnitHurtSkill : SkillInterval;
