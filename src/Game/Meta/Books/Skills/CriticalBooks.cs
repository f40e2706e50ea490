namespace Game.Battle;

/// <summary>The critical chance grows every second, until a hit is critical.</summary>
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

/// <summary>Critical hits of the first fist skill hurt more.</summary>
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

/// <summary>On marked ground critical normal hits hurt more.</summary>
public sealed class BookSkill21() : BookWarningSkill(BookAura.Keen)
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (isEffect && IsNormalHit(ps))
            ps.updateCrit(0, bookData.finalMul);
    }
}

/// <summary>With a blade, critical hits hurt more.</summary>
public sealed class BookSkill223 : BookSkill
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasBlade)
            ps.updateCrit(0, 0, bookData.finalRate);
    }
}

/// <summary>With a blade, critical hits come more often.</summary>
public sealed class BookSkill224 : BookSkill
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasBlade)
            ps.updateCrit(bookData.finalRate, 0);
    }
}

/// <summary>With a sword, critical hits hurt more.</summary>
public sealed class BookSkill237 : BookSkill
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (hero.hasSword)
            ps.updateCrit(0, 0, bookData.finalRate);
    }
}

/// <summary>Thunder palms are stronger, and may be critical on a stunned foe.</summary>
public sealed class BookSkill119() : BookPropertySkill(BattleProperty.tlzDamageRate, value: BookValue.ARate1)
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.isHurtSource(UnitHurtSource.TLZ) && ps.targetUnit.isStun)
            TryCritical(ps);
    }
}

/// <summary>Off marked ground, chain lightning may be critical.</summary>
public sealed class BookSkill156 : BookWarningSkill
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (!isEffect && ps.sdlSource)
            TryCritical(ps);
    }
}

/// <summary>More attack, and chain lightning may be critical.</summary>
public sealed class BookSkill161() : BookPropertySkill(BattleProperty.AttackRate, value: BookValue.ARate1)
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.sdlSource)
            TryCritical(ps);
    }
}
