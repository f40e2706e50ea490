namespace Game.Battle;

/// <summary>Also raises the critical damage of normal attacks, but not their critical chance.</summary>
public class EquipmentSkillAbilityAttackRateAndCritChanceByDuration : EquipmentSkillAbilityAttackRateByDuration
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            ps.updateCrit(0, skillIns.instance.finalMul);
    }
}
