namespace Game.Battle;

/// <summary>One wave at the nearest foe.</summary>
public sealed class EquipmentSkill420501 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        createStickBulletByNearestTarget(SkillConfig.bulletConfig!);
    }
}

/// <summary>A series of waves at the nearest foe, with smithing of their own in the JinGang form.</summary>
public sealed class EquipmentSkill440101 : EquipmentSkillByMore
{
    public override void triggerEffect() => createStickBulletByNearestTarget(SkillConfig.bulletConfig!);

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1)
    {
        var smith = skillIns.instance.attackRateBySmith + (hero.isJinGang ? skillIns.instance.jgattackRateBySmith : 0);
        updateAttackRateByRate(parameters, damageRate, SkillConfig.attackRate, smith);
    }
}

public sealed class EquipmentSkill43002 : EquipmentSkillStarting<EquipmentSkillAbility43002>;

/// <summary>For a while each attack may send a wave ahead.</summary>
public sealed class EquipmentSkillAbility43002 : EquipmentSkillAbilityByDuration
{
    public override void heroOnAttackEvent(Foe foe)
    {
        if (getCCRandom01() <= SkillConfig.probability)
            createStickBullet(
                SkillConfig.bulletConfig!, hero.footCenter + new Vector2(Facing, 0), hero.footCenter, hero.footCenter);
    }
}
