namespace Game.Battle;

/// <summary>Cuts that fly straight ahead, with more damage while the sword is yin.</summary>
public sealed class EquipmentSkill25013 : EquipmentSkill4
{
    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1) =>
        base.createBulletInstance(con, pos, hero.liangYiType == LiangYiType.Yin ? damageRate * SkillConfig.mul : damageRate);
}

public sealed class EquipmentSkill25014 : EquipmentSkillStarting<EquipmentSkillAbility25014>;

/// <summary>Fires one bullet on the nearest foe; does nothing without one.</summary>
public sealed class EquipmentSkill25015 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        if (hero.findNearestTarget(HiddenToo) is not { } foe)
            return;

        var shot = ShotAt(foe.footCenter);
        (shot.targetUnit, shot.damageMode) = (foe, DamageMode.ByESkill);
        unitMgr.createHeroBullet(shot);
    }
}

/// <summary>For a while every normal attack is critical; while the sword is yang, for longer and with more damage.</summary>
public sealed class EquipmentSkillAbility25014 : EquipmentSkillAbilityByDuration
{
    private bool IsYang => hero.liangYiType == LiangYiType.Yang;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _finalDuration += IsYang ? skillIns.instance.finalCount2 : 0;
    }

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            ps.updateCrit(1, skillIns.instance.finalMul + (IsYang ? SkillConfig.count1 : 0));
    }
}
