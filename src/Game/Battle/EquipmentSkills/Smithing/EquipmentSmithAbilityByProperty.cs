/*
 * Ties a smithing affix to one property of the hero through a PropertyShare. Starting gives the
 * value, and addProperty runs again whenever the affix or a cap is upgraded or the item's affix
 * rate changes, reading the current value each time. Subclasses only name the property, while
 * those under SmithAffixOfPiece replace giving and withdrawing with a panel refresh.
 */
namespace Game.Battle;

/// <summary>An affix that raises a property of the hero by its value.</summary>
public abstract class EquipmentSmithAbilityByProperty(string property) : EquipmentSmithAbility
{
    public string propertyType => property;

    public float propertyValue => (float)ability.actualCount;

    private PropertyShare Share => field ??= new(this);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(ability.levelInstance.smithInstance, it => it.changeAbilityRateAction += OnBetterValue);
        // Bound to the virtual method, so an affix of SmithAffixOfPiece refreshes the panel here
        // instead of withdrawing a share.
        Scope.Defer(removeProperty);
        addProperty();
    }

    public override void upgradeAction(EquipmentSmithAbilityInstance ability) => addProperty();

    public override void upgradeCapAction(EquipmentCapInstance cap) => addProperty();

    public virtual void addProperty() => Share.Give(propertyType, propertyValue);

    public virtual void removeProperty() => Share.Withdraw();

    /// <summary>
    /// Ignores which affix changed, so a change to another one on the same item also gives this
    /// value again.
    /// </summary>
    private void OnBetterValue(EquipmentInstance piece, EquipmentSmithAbilityInstance affix) => addProperty();
}

public sealed class EquipmentSmithAbilityBySkill1DamageRate() : EquipmentSmithAbilityByProperty(BattleProperty.Skill1DamageRate);

public sealed class EquipmentSmithAbilityBySkill2DamageRate() : EquipmentSmithAbilityByProperty(BattleProperty.Skill2DamageRate);

public sealed class EquipmentSmithAbilityBySkill3DamageRate() : EquipmentSmithAbilityByProperty(BattleProperty.Skill3DamageRate);

/// <summary>
/// An affix whose value the item itself adds to the property, so that this class only refreshes the property panel.
/// </summary>
public abstract class SmithAffixOfPiece(string property) : EquipmentSmithAbilityByProperty(property)
{
    /// <summary>
    /// Never touches the share, since giving the value here too would count it twice.
    /// </summary>
    public override void addProperty() => hero.changePropertyUI(propertyType);

    public override void removeProperty() => hero.changePropertyUI(propertyType);
}

public sealed class EquipmentSmithAbilityByAttack() : SmithAffixOfPiece(BattleProperty.Attack);

public sealed class EquipmentSmithAbilityByAttackRate() : SmithAffixOfPiece(BattleProperty.AttackRate);

public sealed class EquipmentSmithAbilityByHealth() : SmithAffixOfPiece(BattleProperty.Health);

public sealed class EquipmentSmithAbilityByHealthRate() : SmithAffixOfPiece(BattleProperty.HealthRate);
