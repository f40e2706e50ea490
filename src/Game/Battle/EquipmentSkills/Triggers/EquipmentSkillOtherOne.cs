/*
 * When the hero's linked weapon changes, the listener removes the skill that was lent before and
 * installs the one from the new weapon. Both steps find it by skillTag, which contains the slot
 * number so that the slots do not remove each other's skills.
 */
namespace Game.Battle;

/// <summary>A weapon skill without an effect of its own: it fires the skill in the same slot of a linked weapon.</summary>
public class EquipmentSkillOtherOne : EquipmentSkill
{
    public virtual string skillTag => $"EquipmentSkillOtherOne{skillOrder}";

    public override bool checkNormalOverByDeleteDirty => true;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.changeWeaponTargetInsAction += changeWeaponByAbility219Action);
    }

    public override void stop(bool dispose)
    {
        removeSkill();
        base.stop(dispose);
    }

    public override void heroOnAttackEvent(Foe foe) { }

    public void changeWeaponByAbility219Action(EquipmentIns? lender) => addSkill(lender);

    public void addSkill(EquipmentIns? lender)
    {
        removeSkill();
        // Slots count from 1, so slot 2 reads index 1. Without a weapon or a skill there, the slot
        // stays empty.
        if (lender?.activeSkillList.ElementAtOrDefault(skillOrder - 1) is not { } lent)
            return;

        hero.triggerSkillInterval(
            lent.config.className, skillTag,
            parameters: new() { ["equipmentIns"] = lender, ["skillIns"] = lent, ["attackRate"] = SkillConfig.attackRate });
    }

    public void removeSkill() => hero.removeSkillByTag(skillTag);
}
