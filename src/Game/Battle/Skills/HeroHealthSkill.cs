namespace Game.Battle.Skills;

/// <summary>Shows the hero's health over his head.</summary>
// TODO: unit effects
public partial class HeroHealthSkill : SkillInterval;
