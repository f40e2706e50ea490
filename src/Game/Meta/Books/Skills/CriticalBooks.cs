namespace Game.Battle;

/// <summary>Raises the critical chance every second until a hit is critical.</summary>
public sealed class BookSkill31 : BookSkill
{
    private float currentDelay;
    private double rate;

    public override void update(float dt)
    {
        base.update(dt);
        if ((currentDelay += dt) >= 1)
            SetChance(rate + bookData.finalRate);
    }

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.critical)
            SetChance(0);
    }

    private void SetChance(double chance)
    {
        (currentDelay, rate) = (0, chance);
        setProperty(BattleProperty.CritChance, rate);
    }
}

/// <summary>Critical hits of the first fist skill do more damage.</summary>
public sealed class BookSkill16 : BookSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.hurtAddCriticalAction += Strengthen);
    }

    private void Strengthen(UnitHurtParameters hit)
    {
        if (hit.fistSkill && hit.fistSkill1Source)
            hit.changeAttack(hit.realAttack * bookData.finalRate);
    }
}

/// <summary>In a warning area, critical normal hits do more damage.</summary>
public sealed class BookSkill21() : BookWarningSkill(BookAura.Keen)
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (isEffect && IsNormalHit(ps))
            ps.updateCrit(0, bookData.finalMul);
    }
}

/// <summary>With a blade, critical hits do more damage.</summary>
public sealed class BookSkill223 : BookSkill
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasBlade)
            ps.updateCrit(0, 0, bookData.finalRate);
    }
}

/// <summary>With a blade, the critical chance is higher.</summary>
public sealed class BookSkill224 : BookSkill
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasBlade)
            ps.updateCrit(bookData.finalRate, 0);
    }
}

/// <summary>With a sword, critical hits do more damage.</summary>
public sealed class BookSkill237 : BookSkill
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasSword)
            ps.updateCrit(0, 0, bookData.finalRate);
    }
}

/// <summary>Thunder palms do more damage and can be critical on a stunned foe.</summary>
public sealed class BookSkill119() : BookPropertySkill(BattleProperty.tlzDamageRate, value: BookValue.ARate1)
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.isHurtSource(UnitHurtSource.TLZ) && ps.targetUnit.isStun)
            TryCritical(ps);
    }
}

/// <summary>Outside warning areas, chain lightning can be critical.</summary>
public sealed class BookSkill156 : BookWarningSkill
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (!isEffect && ps.sdlSource)
            TryCritical(ps);
    }
}

/// <summary>Raises the attack, and chain lightning can be critical.</summary>
public sealed class BookSkill161() : BookPropertySkill(BattleProperty.AttackRate, value: BookValue.ARate1)
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.sdlSource)
            TryCritical(ps);
    }
}
