namespace Game.Battle;

/// <summary>
/// An affix that an item got by smithing. Most need no subclass, because the item adds them to its skills' numbers.
/// </summary>
public class EquipmentSmithAbility : EquipmentAffixSkill
{
    public EquipmentSmithAbilityInstance ability { get; private set; } = null!;

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        base.reloadParam(parameters);
        ability = Given<EquipmentSmithAbilityInstance>(parameters, "ability");
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(ability, it => it.upgradeAction += upgradeAction);
    }

    public virtual void upgradeAction(EquipmentSmithAbilityInstance ability) { }
}

public sealed class EquipmentSmithAbilityNone : EquipmentSmithAbility;
