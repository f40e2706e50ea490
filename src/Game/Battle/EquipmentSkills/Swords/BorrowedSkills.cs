namespace Game.Battle;

// The three skill slots of the sword that borrows another one's skills.

public sealed class EquipmentSkill24010 : EquipmentSkillOtherOne;

public sealed class EquipmentSkill24011 : EquipmentSkillOtherOne;

public sealed class EquipmentSkill24012 : EquipmentSkillOtherOne;
