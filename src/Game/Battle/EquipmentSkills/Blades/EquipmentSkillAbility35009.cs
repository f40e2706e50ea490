/*
 * Changes normal attacks just before their critical roll, passing a critical chance of 1 together
 * with the extra damage from finalMul. Other hits return early, so they neither gain the bonus nor
 * reach triggerEffect. The remaining classes reuse this ability and bind it to starting skills.
 */
namespace Game.Battle;

/// <summary>The hero's next normal attacks are critical, with more critical damage than usual.</summary>
public class EquipmentSkillAbility35009 : EquipmentSkillAbilityByCount
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (!ps.IsNormalAttack)
            return;

        ps.updateCrit(1, skillIns.instance.finalMul);
        triggerEffect();
    }
}

public sealed class EquipmentSkillAbility35007 : EquipmentSkillAbility35009;

public sealed class EquipmentSkillAbility35008 : EquipmentSkillAbility35009;

public sealed class EquipmentSkill35007 : EquipmentSkillStarting<EquipmentSkillAbility35007>;

public sealed class EquipmentSkill35008 : EquipmentSkillStarting<EquipmentSkillAbility35008>;

public sealed class EquipmentSkill35009 : EquipmentSkillStarting<EquipmentSkillAbility35009>;
