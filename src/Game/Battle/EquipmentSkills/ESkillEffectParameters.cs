namespace Game.Battle.EquipmentSkills;

/// <summary>What a skill of the hero's equipment just did.</summary>
// TODO: skills of equipment
public partial class ESkillEffectParameters;
