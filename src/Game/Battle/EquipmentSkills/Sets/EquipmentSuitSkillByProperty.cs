/*
 * Adds one property bonus to the set's attack and health rates. Subclasses pass the property to
 * the constructor, and the amount comes from suit.skill.rate. A PropertyShare gives the bonus at
 * the start, and Scope withdraws it at the end.
 */
namespace Game.Battle;

/// <summary>An equipment set that also raises a property of the hero.</summary>
public abstract class EquipmentSuitSkillByProperty(string propertyType, bool isExtraRate = false) : EquipmentSuitSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        var share = new PropertyShare(this);
        share.Give(propertyType, suit.skill.rate, isExtraRate);
        Scope.Defer(share.Withdraw);
    }
}

public sealed class EquipmentSuitSkillByHealthRate() : EquipmentSuitSkillByProperty(BattleProperty.HealthRate);

public sealed class EquipmentSuitSkillByNormalDamage() : EquipmentSuitSkillByProperty(BattleProperty.NormalDamageRate);

public sealed class EquipmentSuitSkillByESkill3() : EquipmentSuitSkillByProperty(BattleProperty.Skill3DamageRate);

/// <summary>
/// Goes through setPropertyExtraRate, unlike the other health set, whose bonus is an ordinary
/// property value.
/// </summary>
public sealed class EquipmentSuitSkill3() : EquipmentSuitSkillByProperty(BattleProperty.HealthRate, isExtraRate: true);

/// <summary>Gives critical chance a minimum and raises the damage of critical strikes.</summary>
public sealed class EquipmentSuitSkill1() : EquipmentSuitSkillByProperty(BattleProperty.MinCritChance)
{
    /// <summary>
    /// Reached through the subscription that EquipmentSuitSkill makes in startWithUnit; hits other
    /// than normal attacks keep their critical values.
    /// </summary>
    public override void beforeTriggerCriticalAction(UnitHurtParameters parameters)
    {
        if (parameters.IsNormalAttack)
            parameters.updateCrit(0, suit.skill.mul);
    }
}
