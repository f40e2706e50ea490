namespace Game.Battle.Skills;

/// <summary>Lets a word rise and shine over a unit.</summary>
// TODO: unit effects
public partial class UnitTextSkill : SkillInterval;
