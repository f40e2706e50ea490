namespace Game.Battle;

/// <summary>A skill that lasts for a while.</summary>
// TODO: skills
public class SkillInterval : Skill;
