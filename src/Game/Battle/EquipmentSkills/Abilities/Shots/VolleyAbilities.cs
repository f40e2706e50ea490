namespace Game.Battle;

/// <summary>Fires a volley by chance when something happens. Its hits count as those of the third weapon skill.</summary>
public abstract class EquipmentAbilityByVolley : EquipmentAbilityBullet
{
    public override int targetSkillOrder => 3;

    protected void MayFireAt(HealthUnit? target)
    {
        if (target != null && Chance(Config.rate))
            triggerSkill3Bullet(Config.count, target.groundCenter);
    }
}

/// <summary>A volley at a foe who is thrown into the air.</summary>
public class EquipmentAbility101 : EquipmentAbilityByVolley
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps) => MayFireAt(ps.enemy);
}

public sealed class EquipmentAbility110 : EquipmentAbility101;

/// <summary>A volley at a foe whose hit the hero dodged.</summary>
public sealed class EquipmentAbility103 : EquipmentAbilityByVolley
{
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) => MayFireAt(ps.sourceUnit);
}

/// <summary>A volley at the target of a critical normal attack, with an additional rate of its own.</summary>
public sealed class EquipmentAbility109 : EquipmentAbilityByVolley
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.hurtAddCriticalAction += hurtAddCriticalAction);
    }

    public void hurtAddCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            MayFireAt(ps.targetUnit as Foe);
    }

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1)
    {
        base.updateAttackRate(parameters, damageRate);
        parameters.attackRate *= Config.rate1;
    }
}
