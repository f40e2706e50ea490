namespace Game.Battle;

/// <summary>An ability that triggers on each critical normal attack on a foe.</summary>
public abstract class EquipmentAbilityByCriticalAttack : EquipmentAbility
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.hurtAddCriticalAction += hurtAddCriticalAction);
    }

    public void hurtAddCriticalAction(UnitHurtParameters ps)
    {
        if (ps.targetUnit is Foe foe && ps.IsNormalAttack)
            OnCriticalAttack(foe);
    }

    protected abstract void OnCriticalAttack(Foe foe);
}
