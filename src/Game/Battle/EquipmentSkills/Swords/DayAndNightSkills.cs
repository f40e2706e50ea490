namespace Game.Battle;

/// <summary>Cuts that cross ahead of the hero: the first goes upwards, the others downwards.</summary>
public sealed class EquipmentSkill240601 : EquipmentSkillByMore
{
    public override void triggerEffect()
    {
        var rise = _currentTriggerCount == 0 ? 1 : -1;
        var from = hero.footCenter + new Vector2(5 * Forward, -0.5f * rise);
        hero.createBullet(ShotFrom(from, RadianOf(Forward) + float.DegreesToRadians(15) * rise * Forward));
    }
}

/// <summary>A strike on the foe with the most health. When it hits, the skill's second bullet follows.</summary>
public sealed class EquipmentSkill240602 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        var foe = hero.findMaxHealthTarget();
        var shot = ShotAt(foe?.footCenter ?? hero.footCenter);
        shot.targetUnit = foe;
        var bullet = hero.createBullet(shot);
        addBulletByCheckRemove(bullet);
        if (foe != null && bullet is LYBullet2 first)
            Scope.Fresh(first).Listen(first, it => it.hasAttackedAction += () => hasAttackedAction(foe));
    }

    private void hasAttackedAction(Foe foe)
    {
        var shot = createBulletInstance(SkillConfig.bullet1Config!, foe.footCenter);
        shot.targetUnit = foe;
        hero.createBullet(shot);
    }
}

/// <summary>
/// Always bursts all signs. While Tavrin is in the scene it uses its second bullet; while Olwenne is, it heals the hero.
/// </summary>
public sealed class EquipmentSkill240603 : EquipmentJQYBSkill
{
    private RoomSceneObject6? Scene => battleObject.room?.getSceneObject("eft_bg_6") as RoomSceneObject6;

    public override BulletConfig getBulletConfig() =>
        Scene is { inTavrin: true } ? SkillConfig.bullet1Config! : base.getBulletConfig();

    public override void triggerEffectByRate(float rate = 1, bool removeSign = true)
    {
        base.triggerEffectByRate();
        if (Scene is not { inOlwenne: true })
            return;

        FlashOnHero("eft_skill_144", "upskill1", SortingLayer.UnitEffect);
        FlashOnHero("eft_skill_144", "downskill1", SortingLayer.GroundEffect);
        if ((hero.healthIns.maxHealth - hero.healthIns.currentHealth) * SkillConfig.rate1 is > 0 and var amount)
            hero.cure(amount, anim: false);
    }
}
