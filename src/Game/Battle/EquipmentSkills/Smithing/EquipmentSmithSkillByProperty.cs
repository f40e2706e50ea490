/*
 * Gives a smith skill's rate to one property of the hero when it starts, and gives it again after
 * each smithing upgrade. The share is withdrawn through the Scope, so subclasses need only pass a
 * property and, if wanted, the extra flag.
 */
namespace Game.Battle;

/// <summary>A smith skill that adds its rate to a property of the hero.</summary>
public abstract class EquipmentSmithSkillByProperty(string propertyType, bool isExtraRate = false) : EquipmentSmithSkill
{
    private PropertyShare Share => field ??= new(this);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(Share.Withdraw);
        addProperty();
    }

    public override void upgradeSmithSkillAction(EquipmentInstance instance, EquipmentSmithSkillInstance skillInstance) =>
        addProperty();

    /// <summary>
    /// Reads actualRate at each call, so an upgrade passes on the rate of that moment.
    /// </summary>
    private void addProperty() => Share.Give(propertyType, skill.actualRate, isExtraRate);
}

public sealed class EquipmentSmithSkillByAttack() : EquipmentSmithSkillByProperty(BattleProperty.Attack);

public sealed class EquipmentSmithSkillByAttackRate() : EquipmentSmithSkillByProperty(BattleProperty.AttackRate);

public sealed class EquipmentSmithSkillByHealth() : EquipmentSmithSkillByProperty(BattleProperty.Health);

public sealed class EquipmentSmithSkillByHealthRate() : EquipmentSmithSkillByProperty(BattleProperty.HealthRate);

/// <summary>
/// Names the same property as EquipmentSmithSkillByAttackRate; only the flag passed to the share
/// differs.
/// </summary>
public sealed class EquipmentSmithSkillByExtraAttackRate()
    : EquipmentSmithSkillByProperty(BattleProperty.AttackRate, isExtraRate: true);

public sealed class EquipmentSmithSkillByExtraHealthRate()
    : EquipmentSmithSkillByProperty(BattleProperty.HealthRate, isExtraRate: true);
