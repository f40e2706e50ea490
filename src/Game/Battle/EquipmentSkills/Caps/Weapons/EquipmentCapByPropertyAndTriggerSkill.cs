namespace Game.Battle;

/// <summary>
/// A chance that the end of the skill fires another one without a charge. A skill fired this way fires no further one.
/// </summary>
/// <param name="then">The slot of the skill that is fired; the default repeats the same skill.</param>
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
