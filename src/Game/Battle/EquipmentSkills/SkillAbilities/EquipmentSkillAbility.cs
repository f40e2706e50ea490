namespace Game.Battle;

/// <summary>The part of a weapon skill's effect that goes on after the skill has fired. Each firing starts a new one.</summary>
public class EquipmentSkillAbility : WeaponSlotSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it =>
        {
            it.heroOnAttackEvent += heroOnAttackEvent;
            it.atkStartEvent += atkStartEvent;
            it.beforeTriggerCriticalAction += beforeTriggerCriticalAction;
            it.hurtFinalStopEvent += hurtFinalStopEvent;
            it.calRealChangeFinshByHurtParametersAction += calRealChangeFinshByHurtParametersAction;
            it.calExtraDamageRateByHurtParametersAction += calExtraDamageRateByHurtParametersAction;
        });
    }

    public virtual void atkStartEvent(Foe? foe) { }

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        updateAttackRateByRate(parameters, damageRate, SkillConfig.attackRate);

    /// <param name="attackRate">0 keeps the hit's own rate.</param>
    public void updateAttackRateByRate(IHurtParameters hurt, double damageRate = 1, double attackRate = 1) =>
        hurt.attackRate = (attackRate > 0 ? damageRate * attackRate : hurt.attackRate) * RateOfLevels;

    /// <summary>The foe whom a normal attack has hit; null for any other hit.</summary>
    protected static HealthUnit? StruckFoe(UnitHurtParameters hit) =>
        hit.IsNormalAttack && hit.targetUnit is HealthUnit { group: UnitGroup.Foe } foe ? foe : null;

    /// <summary>Makes an ally's hit do this share of the hero's attack.</summary>
    protected void LendAttack(UnitHurtParameters hit, double rate)
    {
        updateAttackRateByRate(hit, 1, rate);
        hit.change = -hit.attackRate * heroData.attack;
    }

    protected void LendAttackAndSigns(UnitHurtParameters hit)
    {
        LendAttack(hit, SkillConfig.attackRate);
        (hit.signCount, hit.signRate) = (SkillConfig.count, 1);
    }

    /// <summary>
    /// Sets a property until the ability stops. Abilities with the same tag share the entry: the first to stop clears it.
    /// </summary>
    protected void HoldProperty(string property, float value)
    {
        hero.setPropertyValue(property, tag, value);
        Scope.Defer(() => hero.setPropertyValue(property, tag, 0));
    }
}
