namespace Game.Battle;

/// <summary>Raises the critical damage of the hero's hits: added to other such bonuses, or as a factor of its own.</summary>
public abstract class BuffCriticalSkill(bool independent) : BuffSkill
{
    protected virtual bool Applies => true;

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (Applies)
            ps.updateCrit(0, 0, independent ? 0 : Config.rate, independent ? Config.rate : 0);
    }
}

public sealed class BuffCritMulRateSkill() : BuffCriticalSkill(independent: false);

public sealed class BuffCritMulRateByAutoAttackSkill() : BuffCriticalSkill(independent: false)
{
    protected override bool Applies => battleObject.autoAttacking;
}

public sealed class BuffCritMulRateByFullHealthSkill() : BuffCriticalSkill(independent: true)
{
    protected override bool Applies => AtFullHealth;
}

public sealed class BuffCritMulRateByLowHealthSkill() : BuffCriticalSkill(independent: true)
{
    protected override bool Applies => HealthFraction <= Config.aRate;
}

public sealed class BuffCritMulRateCooldownSkillByHurtSkill : BuffCooldownSkillByHurt
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (isEffect)
            ps.updateCrit(0, 0, 0, propertyValue);
    }
}

/// <summary>Normal hits are critical for the first seconds of each wave.</summary>
public sealed class BuffSkill26 : BuffSkill
{
    private bool armed;
    private float left;

    public override void BattleObject_waveStartEvent() => (armed, left) = (true, 0);

    public override void BattleObject_waveStayEvent() => (armed, left) = (false, armed ? Config.time : left);

    public override void enableUpdate(float dt) => left -= dt;

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (left > 0 && IsNormalHit(ps))
            ps.updateCrit(1, 0);
    }
}

/// <summary>The hero's stick waves do more damage.</summary>
public sealed class BuffFGSkill : BuffSkill
{
    private float untilLook;

    public override void enableUpdate(float dt)
    {
        if ((untilLook -= dt) > 0)
            return;

        untilLook = ConditionInterval;
        foreach (var wave in Waves())
            wave.addExtraFgDamageRate(tag, Config.rate);
    }

    protected override void Begin() => Scope.Defer(() => Waves().ForEach(wave => wave.removeExtraFgDamageRate(tag)));

    private List<BulletInstanceData> Waves() => [.. hero.unitMgr.activeUnits(UnitGroup.HeroBullet)
        .Where(static shot => shot is FGBullet or ZZGBullet).Select(static shot => ((Bullet)shot).instanceData)
        .OfType<BulletInstanceData>()];
}

/// <summary>When a foe gets many signs at once, he gets more. Signs from this buff do not count.</summary>
public sealed class BuffSkill113 : BuffSkill
{
    private bool adding;

    public override void triggerAddSignToUnitAction(HealthUnit unit, int baseCount, int count, SignSource source)
    {
        if (adding || count < Config.aCount)
            return;

        adding = true;
        hero.addSignToUnit(unit, RandomSync.randomSharedInstance.Next(Config.count, Math.Max(Config.count, Config.count1) + 1));
        adding = false;
    }
}

/// <summary>While the hero fights automatically, his normal hits do more damage to a locked foe.</summary>
public sealed class BuffSkill302 : BuffSkill
{
    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps) =>
        ps.independentExtraRate += battleObject.autoAttacking && HitsLockedFoe(ps) ? Config.rate : 0;

    internal static bool HitsLockedFoe(UnitHurtParameters ps) =>
        IsNormalHit(ps) && ps.targetUnit is Foe { group: UnitGroup.Foe, isLock: true };
}

/// <summary>At full health, the hero's normal hits do more damage to a locked foe.</summary>
public sealed class BuffSkill306 : BuffFullHealthSkill
{
    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps) =>
        ps.independentExtraRate += AtFullHealth && BuffSkill302.HitsLockedFoe(ps) ? Config.rate : 0;
}

/// <summary>At low health, the hero's normal hits do more damage to a locked foe.</summary>
public sealed class BuffSkill317 : BuffLowHealthSkill
{
    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps) =>
        ps.independentExtraRate += HealthFraction <= Config.aRate && BuffSkill302.HitsLockedFoe(ps) ? Config.rate : 0;
}

/// <summary>A chance that a normal hit locks the foe.</summary>
public sealed class BuffSkill310 : BuffSkill
{
    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (IsNormalHit(ps) && Happens(Config.aRate))
            ps.lockTime = Config.time + (float)hero.dingShenTime;
    }
}

/// <summary>A chance that a normal hit does more damage.</summary>
public class BuffSkill311 : BuffSkill
{
    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.targetUnit.group == UnitGroup.Foe && Happens(Config.aRate) && IsNormalHit(ps))
            ps.independentExtraRate += Config.rate;
    }
}

public sealed class BuffSkill411 : BuffSkill311;
