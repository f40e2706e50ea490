namespace Game.Battle;

/// <summary>Fires one wave at the nearest foe.</summary>
public sealed class EquipmentSkill420501 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        createStickBulletByNearestTarget(SkillConfig.bulletConfig!);
    }
}

/// <summary>Fires a series of waves at the nearest foe. In the JinGang form they have smithing of their own.</summary>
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

/// <summary>For a while, each attack may send a wave ahead.</summary>
public sealed class EquipmentSkillAbility43002 : EquipmentSkillAbilityByDuration
{
    public override void heroOnAttackEvent(Foe foe)
    {
        if (getCCRandom01() <= SkillConfig.probability)
            createStickBullet(
                SkillConfig.bulletConfig!, hero.footCenter + new Vector2(Facing, 0), hero.footCenter, hero.footCenter);
    }
}
