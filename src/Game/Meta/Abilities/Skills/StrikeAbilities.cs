namespace Game.Meta;

/// <summary>Thunder palms: a volley that falls on the nearest foe or, without foes, in front of the hero.</summary>
public abstract class AbilityTLZSkill : AbilitySkill
{
    private const float Scatter = 0.5f;

    protected Volley Palms { get; } = new();

    public override void enableUpdate(float dt)
    {
        if (!Palms.IsDue(dt))
            return;

        var aim = hero.findNearestTarget()?.groundCenter ?? hero.footCenter + new Vector2(hero.scaleX > 0 ? 1 : -1, 0);
        var place = aim + new Vector2(RandomSync.CCRANDOM_MINUS1_1, RandomSync.CCRANDOM_MINUS1_1) * Scatter;
        var palm = createBulletInstance(Config.bullet!, place, Config.aRate * (1 + hero.tlzDamageRate));
        palm.scale = Config.aScale;
        hero.createBullet(palm);
        Palms.Count();
    }
}

/// <summary>Fires thunder palms at every "triggerCount"-th normal attack. Attacks during a volley count for the next.</summary>
public sealed class AbilitySkill9001 : AbilityTLZSkill
{
    private int currentCount;

    public override void heroOnAttackEvent(Foe foe)
    {
        if (++currentCount < Config.triggerCount || Palms.IsRunning)
            return;

        currentCount = 0;
        Palms.Start(abilityData.finalCount, Config.interval);
    }
}

/// <summary>Fires a bullet straight ahead at every "acount"-th normal attack.</summary>
public class AbilitySkill9002 : AbilitySkillByNormalAttackCount
{
    public override void triggerEffect(Foe? foe) => ShootAhead(Config.bullet!, abilityData.finalRate, DamageType.Multiple);
}

public sealed class AbilitySkill9024 : AbilitySkill9002;

/// <summary>When the hero is hurt, he throws the foes around him into the air.</summary>
public sealed class AbilitySkill9003 : AbilitySkill
{
    private readonly HeroHitflyObject hitflyObject = new();
    private float cooling;

    public override void hurtEvent(UnitHurtParameters ps)
    {
        if (cooling > 0)
            return;

        cooling = Config.aTime;
        hitflyObject.clear();
        hitflyObject.triggerHitfly();
        Flash("eft_skill_44", "skill1");
    }

    public override void enableUpdate(float dt) => cooling -= dt;

    protected override void Begin()
    {
        hitflyObject.hitoutEnemyAction = hitflyObject.hitflyEnemyAction =
            foe => changeHealthWithTarget(foe, abilityData.finalRate, UnitHurtSource.Normal, 0, UnitHurtType.Hitfly);
        hitflyObject.triggerHitflyFinishAction = effect => hero.triggerEnemyHitflyAction?.Invoke(effect);
        hitflyObject.startWithUnit(hero);
        (hitflyObject.findRadian, hitflyObject.findRange, hitflyObject.hitflyCount) = (MathF.Tau, Config.aRange, Config.aCount);
        Scope.Defer(hitflyObject.stop);
    }
}

/// <summary>Charged attacks do more damage.</summary>
public sealed class AbilitySkill9004 : AbilitySkillByIdle
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps is { normal: true, normalSource: true, charge: true })
            ps.changeRealByChange(abilityData.finalMul);
    }
}

/// <summary>A step back leaves a row of bullets at the hero's place. The cooldown also applies at the start.</summary>
public sealed class AbilitySkill9005 : AbilitySkill
{
    private readonly Volley shots = new();
    private float rested;

    public override void enableUpdate(float dt)
    {
        rested = shots.IsRunning ? 0 : rested + dt;
        if (!shots.IsDue(dt))
            return;

        var shot = createBulletInstance(Config.bullet!, hero.groundCenter, abilityData.finalAttackRate);
        shot.scale = Config.aScale;
        unitMgr.createHeroBullet(shot);
        shots.Count();
    }

    protected override void Begin() => Scope.Listen(hero, it => it.heroBackStartEvent += () =>
    {
        if (!shots.IsRunning && rested >= Config.aTime)
            shots.Start(Config.aCount1, Config.interval);
    });
}

/// <summary>A normal hit may kill at once. For minions the chance is multiplied by "arate".</summary>
public sealed class AbilitySkill9020 : AbilitySkill
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps is not { normal: true, normalSource: true, targetUnit: HealthUnit target }
            || getCCRandom01() >= abilityData.finalRate * (target is Foe { isMinion: true } ? Config.aRate : 1))
            return;

        ps.changeReal(-target.healthIns.currentHealth);
        ps.addHurtSource(UnitHurtSource.Seckill);
    }
}

/// <summary>The first normal hit after a step back does more damage.</summary>
public sealed class AbilitySkill9023 : AbilitySkill
{
    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps)
    {
        if (!isEffect || !ps.normal || !ps.normalSource)
            return;

        Announce("以退为进", 1);
        ps.extraRate += abilityData.finalRate;
        isEffect = false;
    }

    protected override void Begin() => Scope.Listen(hero, it => it.heroBackStartEvent += () => isEffect = true);
}
