namespace Game.Battle;

/// <summary>Every "acount"-th attack fires a bullet ahead that passes through several foes.</summary>
public sealed class BookSkill7 : BookSkillByNormalAttackCount
{
    public override void triggerEffect(Foe? foe) => ShootAhead(BookConfig.bullet!, bookData.finalRate, DamageType.Multiple);
}

/// <summary>Every "acount"-th attack fires a bullet at the nearest foe behind the hero.</summary>
public sealed class BookSkill46 : BookSkillByNormalAttackCount
{
    public override void triggerEffect(Foe? foe)
    {
        var shot = createBulletInstance(BookConfig.bullet!, ShootPlace, bookData.finalRate);
        var target = hero.findMinimalRadianTargets(hero.direction, MathF.PI / 2, BookConfig.aRange)
            .MinBy(other => Vector2.DistanceSquared(other.groundCenter, hero.groundCenter));
        hero.createBullet(target == null ? ShotAlong(shot, Behind) : ShotTowards(shot, target.footCenter));
    }
}

/// <summary>The first weapon skill also fires a bullet through all foes behind the hero.</summary>
public sealed class BookSkill33 : BookSkill
{
    public override void skill1EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        var shot = PlainShot(ShootPlace, 1 + bookData.finalRate);
        (shot.count, shot.damageType) = (int.MaxValue, DamageType.Multiple);
        hero.createBullet(ShotAlong(shot, Behind));
    }
}

/// <summary>A critical normal hit drops a sword on the same foe.</summary>
public sealed class BookSkill11 : BookSkill
{
    private static readonly Vector2 OverHead = new(0, 0.8f);

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (!ps.critical || !IsNormalHit(ps) || !ps.targetUnit.active)
            return;

        var shot = PlainShot(ps.targetUnit.getHeadXY(heroNode.parent!, OverHead), 1 + bookData.finalRate);
        (shot.targetUnit, shot.signCount) = (ps.targetUnit, hero.hasSword ? 1 : 0);
        hero.createBullet(shot);
    }
}

/// <summary>While the hero holds a sword, foes that die with marks on them explode.</summary>
public sealed class BookSkill17 : BookSkill
{
    public override void enemyEnterDeath(Foe foe)
    {
        if (hero.hasSword && foe.signObj is { count: not 0 })
            hero.createBullet(PlainShot(foe.footCenter, bookData.finalRate));
    }
}

/// <summary>In a warning area, the second weapon skill leaves a damage area at the hero's feet, larger with each level.</summary>
public sealed class BookSkill73 : BookWarningSkill
{
    public override void skill2EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        if (!isEffect || BookConfig.bullet is not { } bullet)
            return;

        var area = createBulletInstance(bullet, hero.footCenter, BookConfig.aRate);
        (area.signCount, area.scale) = (BookConfig.aCount, (float)bookData.finalMul * 2 / bullet.size.X);
        hero.createBullet(area);
    }
}
