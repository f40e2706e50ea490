namespace Game.Battle;

/// <summary>A chance that a hit of the skill does a multiple of its damage in addition.</summary>
public abstract class EquipmentCapByPropertyAndExtraDamage(int school, int slot) : WeaponSkillCap(school, slot)
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        var fromItsSlot = Slot switch { 1 => ps.skill1Source, 2 => ps.skill2Source, _ => ps.skill3Source };
        if (!ps.skill || !HoldsSchool || !fromItsSlot || getCCRandom01() > cap.config.probability)
            return;

        ps.changeReal(ps.realBaseAttack * cap.actualMul);
        triggerExtraEffectDisplay();
    }
}
