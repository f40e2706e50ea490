namespace Game.Battle;

/// <summary>A volley that may answer an event, and hits as the third weapon skill does.</summary>
public abstract class EquipmentAbilityByVolley : EquipmentAbilityBullet
{
    public override int targetSkillOrder => 3;

    protected void MayFireAt(HealthUnit? target)
    {
        if (target != null && Chance(Config.rate))
            triggerSkill3Bullet(Config.count, target.groundCenter);
    }
}

/// <summary>At a foe who is thrown into the air.</summary>
public class EquipmentAbility101 : EquipmentAbilityByVolley
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps) => MayFireAt(ps.enemy);
}

public sealed class EquipmentAbility110 : EquipmentAbility101;

/// <summary>At a foe whose hit the hero dodged.</summary>
public sealed class EquipmentAbility103 : EquipmentAbilityByVolley
{
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) => MayFireAt(ps.sourceUnit);
}

/// <summary>At the target of a critical normal attack, with a rate of its own on top.</summary>
public sealed class EquipmentAbility109 : EquipmentAbilityByVolley
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.hurtAddCriticalAction += hurtAddCriticalAction);
    }

    public void hurtAddCriticalAction(UnitHurtParameters ps)
    {
        if (IsNormalAttack(ps))
            MayFireAt(ps.targetUnit as Foe);
    }

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1)
    {
        base.updateAttackRate(parameters, damageRate);
        parameters.attackRate *= Config.rate1;
    }
}
