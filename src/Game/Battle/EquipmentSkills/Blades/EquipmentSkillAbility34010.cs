/*
 * Holds a minimum dodge and loops a figure on the hero from the start, with the figure's removal
 * left to Scope. Each normal attack then passes through beforeTriggerCriticalAction, which adds
 * critical damage, lifts a low critical chance and calls triggerEffect. The EquipmentSkill classes
 * only bind an ability to its starting skill.
 */
namespace Game.Battle;

/// <summary>
/// Gives the hero's dodge and the critical chance of his normal attacks a minimum, for a time or for so many attacks.
/// </summary>
public class EquipmentSkillAbility34010 : EquipmentSkillAbilityByDurationAndCount
{
    private const string Figure = "eft_skill_102";

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        HoldProperty(BattleProperty.MinDodge, (float)skillIns.instance.finalRate);
        var sa = hero.AddEffect(Figure, SortingLayer.UnitEffect, Vector2.Zero, heroNode)!;
        Scope.Defer(sa.removeFromParent);
        sa.setAnimation("skill1", true);
        FlashOnHero(Figure, "skill2", SortingLayer.UnitEffect);
    }

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (!ps.IsNormalAttack)
            return;

        ps.updateCrit(0, skillIns.instance.finalMul);
        // This must follow updateCrit, as critData is read without a null check. With a rate1 of
        // 0.5, a chance of 0.3 becomes 0.5, while 0.7 stays.
        ps.critData!.critChance = Math.Max(SkillConfig.rate1, ps.critData.critChance);
        triggerEffect();
    }
}

public sealed class EquipmentSkillAbility34011 : EquipmentSkillAbility34010;

public sealed class EquipmentSkillAbility34012 : EquipmentSkillAbility34010;

public sealed class EquipmentSkill34010 : EquipmentSkillStarting<EquipmentSkillAbility34010>;

public sealed class EquipmentSkill34011 : EquipmentSkillStarting<EquipmentSkillAbility34011>;

public sealed class EquipmentSkill34012 : EquipmentSkillStarting<EquipmentSkillAbility34012>;
