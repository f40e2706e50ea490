namespace Game.Battle;

/// <summary>A strike that began or lands while the hero stands in a danger mark fires one more shot.</summary>
public sealed class EquipmentAbility440404 : EquipmentAbility
{
    public override int targetSkillOrder => 3;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.triggerLBDamageAction += triggerLBDamageAction);
    }

    public void triggerLBDamageAction(bool sourceUnitInWarning)
    {
        if (!sourceUnitInWarning && !InDanger)
            return;

        hero.createBullet(createBulletInstance(Config.bulletConfig!, Vector2.Zero)); // it finds its place by itself
        triggerEffectDisplay();
    }

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1)
    {
        base.updateAttackRate(parameters, damageRate);
        parameters.attackRate *= ability.actualAttackRate;
    }
}
