namespace Game.Battle;

/// <summary>A burst of at least so many signs does more damage.</summary>
public sealed class EquipmentAbility206 : EquipmentAbility
{
    public override void createJQYBBulletAction(EquipmentSkill skill, BulletInstanceData instanceData)
    {
        if (instanceData.jqybSignCount >= Config.count)
            instanceData.attackRate *= 1 + ability.finalRate;
    }
}

/// <summary>Every burst does the damage of a few more signs than it consumes.</summary>
public sealed class EquipmentAbility210 : EquipmentAbility
{
    public override void createJQYBBulletAction(EquipmentSkill skill, BulletInstanceData instanceData) =>
        instanceData.attackRate += instanceData.config.attackRate * ability.finalSignCount;
}

/// <summary>At low health, the shots of the second weapon skill are larger.</summary>
public sealed class EquipmentAbility405 : EquipmentAbility
{
    public override void createBulletByEquipmentSkillAction(EquipmentSkill skill, BulletInstanceData instanceData)
    {
        if (HealthShare <= Config.healthRate && skill.skillOrder == 2)
            instanceData.scale += Config.mul - 1;
    }
}
