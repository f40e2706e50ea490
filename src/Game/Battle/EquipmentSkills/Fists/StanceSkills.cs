/*
 * Ties each skill number to its ability through the type argument of EquipmentSkillStarting. The
 * classes have no code of their own, so a change in behaviour belongs in the ability, and one made
 * to a base ability also reaches the variants that inherit from it.
 */
namespace Game.Battle;

// Fist skills whose only effect is to start the ability with their own number.

public sealed class EquipmentSkill13005 : EquipmentSkillStarting<EquipmentSkillAbility13005>;

/// <summary>
/// This ability and the next two share one skin counter on the hero, so when they overlap the skin
/// stays until the last one stops.
/// </summary>
public sealed class EquipmentSkill15004 : EquipmentSkillStarting<EquipmentSkillAbility15004>;

public sealed class EquipmentSkill15005 : EquipmentSkillStarting<EquipmentSkillAbility15005>;

public sealed class EquipmentSkill15006 : EquipmentSkillStarting<EquipmentSkillAbility15006>;

public sealed class EquipmentSkill120601 : EquipmentSkillStarting<EquipmentSkillAbility120601>;

public sealed class EquipmentSkill120602 : EquipmentSkillStarting<EquipmentSkillAbility120602>;

public sealed class EquipmentSkill120603 : EquipmentSkillStarting<EquipmentSkillAbility120603>;

public sealed class EquipmentSkill130401 : EquipmentSkillStarting<EquipmentSkillAbility130401>;

public sealed class EquipmentSkill130402 : EquipmentSkillStarting<EquipmentSkillAbility130402>;

public sealed class EquipmentSkill130403 : EquipmentSkillStarting<EquipmentSkillAbility130403>;

public sealed class EquipmentSkill130501 : EquipmentSkillStarting<EquipmentSkillAbility130501>;

public sealed class EquipmentSkill130502 : EquipmentSkillStarting<EquipmentSkillAbility130502>;

public sealed class EquipmentSkill130503 : EquipmentSkillStarting<EquipmentSkillAbility130503>;
