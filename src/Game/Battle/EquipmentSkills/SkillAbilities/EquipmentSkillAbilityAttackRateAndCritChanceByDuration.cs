namespace Game.Battle;

/// <summary>Also raises the critical damage of plain blows; their chance stays.</summary>
public class EquipmentSkillAbilityAttackRateAndCritChanceByDuration : EquipmentSkillAbilityAttackRateByDuration
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsPlainBlow())
            ps.updateCrit(0, skillIns.instance.finalMul);
    }
}
