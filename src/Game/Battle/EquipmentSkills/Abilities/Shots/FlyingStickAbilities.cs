namespace Game.Battle;

/// <summary>A normal hit may send a flying stick to the target's side.</summary>
public sealed class EquipmentAbility413 : EquipmentAbility
{
    private const float Ahead = 2;

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.targetUnit is not { } target || !ps.IsNormalAttack || !Chance(Config.rate))
            return;

        var centre = hero.bodyCenter;
        var start = centre + new Vector2(centre.X < target.bodyCenter.X ? Ahead : -Ahead, 0);
        createStickBullet(Config.bulletConfig!, start, centre, start);
        triggerEffectDisplay();
    }
}

/// <summary>Sends out a flying stick after so many events. The count goes on from wave to wave.</summary>
public abstract class EquipmentAbilityByCountedStick : EquipmentAbility
{
    private int _currentCount;

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        parameters.attackRate = ability.actualAttackRate;

    /// <param name="target">If this foe is gone, the stick flies at the nearest one.</param>
    /// <returns>Whether a stick was sent out.</returns>
    protected bool CountTowards(HealthUnit? target)
    {
        if (!CountUp(ref _currentCount, Config.count))
            return false;

        if (target is { active: true })
            createStickBulletByTarget(Config.bulletConfig!, target);
        else
            createStickBulletByNearestTarget(Config.bulletConfig!);
        return true;
    }
}

/// <summary>A flying stick after so many attacks that began inside a danger mark.</summary>
public sealed class EquipmentAbility420504 : EquipmentAbilityByCountedStick
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.atkStartSuccEvent += atkStartSuccEvent);
    }

    public void atkStartSuccEvent(Foe? target)
    {
        if (target != null && InDanger)
            CountTowards(target);
    }
}

/// <summary>A flying stick at the attacker after so many dodges.</summary>
public sealed class EquipmentAbility420604 : EquipmentAbilityByCountedStick
{
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) => CountTowards(ps.sourceUnit);
}
