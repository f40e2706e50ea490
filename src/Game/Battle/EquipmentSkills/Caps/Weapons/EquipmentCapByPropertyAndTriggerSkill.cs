namespace Game.Battle;

/// <summary>When the skill ends, it may set off a skill without a charge. What was set off so sets off nothing.</summary>
/// <param name="then">The slot that follows; none is the same again.</param>
public abstract class EquipmentCapByPropertyAndTriggerSkill(int school, int slot, int then = IC.NotFound)
    : WeaponSkillCap(school, slot)
{
    public int sourceSkillOrder => Slot;

    public int targetSkillOrder => then;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.eSkillTriggerOverAction += eSkillTriggerOverAction);
    }

    private void eSkillTriggerOverAction(EquipmentSkill skill, bool triggerByOther)
    {
        if (triggerByOther || !HoldsSchool || skill.skillOrder != sourceSkillOrder || getCCRandom01() > cap.config.probability)
            return;

        var next = targetSkillOrder == IC.NotFound ? sourceSkillOrder : targetSkillOrder;
        hero.eSkillByOthersTriggerAction?.Invoke(new() { order = next });
        triggerExtraEffectDisplay();
    }
}
