namespace Game.Battle;

/// <summary>Throwing foes into the air may leave the weapon's wounds on them.</summary>
public sealed class EquipmentAbility302 : EquipmentAbility
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps)
    {
        if (ps.hitflyEnemys.Count == 0 || !Chance(Config.rate))
            return;

        foreach (var foe in ps.hitflyEnemys)
            foe.triggerDots(weaponDots);
        triggerEffectDisplay();
    }
}

/// <summary>Each hit that the hero takes makes the wounds on foes stronger, up to a limit.</summary>
public sealed class EquipmentAbility305 : EquipmentAbility
{
    public override void hurtEvent(UnitHurtParameters ps)
    {
        foreach (var unit in unitMgr.activeEnemies())
        {
            if (unit is not HealthUnit { isDot: true } foe)
                continue;

            foreach (var wound in foe.dotObjList.Array)
                wound.atkRateObj.set(tag, Math.Min(wound.atkRateObj.get(tag) + Config.rate, Config.rate * Config.count));
            triggerEffectDisplay();
        }
    }
}

/// <summary>Each critical normal attack raises the damage of all wounds a little further, up to a limit.</summary>
public sealed class EquipmentAbility314 : EquipmentAbilityByCriticalAttack
{
    public float attackRate { get; private set; }

    protected override void OnCriticalAttack(Foe foe)
    {
        var raised = Math.Min(attackRate + Config.rate, Config.rate1);
        if (raised <= attackRate)
            return;

        attackRate = raised;
        SetShare(BattleProperty.DotDamageRate, raised);
        triggerEffectDisplay();
    }
}

/// <summary>Wounds of several layers do more damage.</summary>
public sealed class EquipmentAbility318 : EquipmentAbility
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        upgradeLevelAction();
    }

    public override void upgradeLevelAction() => SetShare(BattleProperty.MultiLayerDotDamageRate, ability.actualAttackRate);
}
