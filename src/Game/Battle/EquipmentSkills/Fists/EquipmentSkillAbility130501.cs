namespace Game.Battle;

/// <summary>The hero's next normal attacks do more damage, which leaps on to others from a foe who is held in place.</summary>
public class EquipmentSkillAbility130501 : EquipmentSkillAbilityByCount
{
    public override int maxCount => SkillConfig.triggerCount;

    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            ps.extraRate += skillIns.instance.finalMul;
    }

    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        if (StruckFoe(ps) is not { } foe)
            return;

        if (foe.isLock)
            hero.createTSBullet(foe, SkillConfig.bulletConfig!, SkillConfig.count, ps);
        triggerEffect();
    }
}

public sealed class EquipmentSkillAbility130502 : EquipmentSkillAbility130501;

public sealed class EquipmentSkillAbility130503 : EquipmentSkillAbility130501;
