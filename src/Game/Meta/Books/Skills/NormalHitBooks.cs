namespace Game.Battle;

/// <summary>Normal hits do more damage during the first seconds of each wave's fighting.</summary>
public class BookSkill56() : BookConditionSkill(BookAura.Keen)
{
    private bool waveBegan;
    private float left;

    public override void BattleObject_waveStartEvent() => (waveBegan, isEffect) = (true, false);

    public override void BattleObject_waveStayEvent()
    {
        if (waveBegan)
            (waveBegan, left, isEffect) = (false, BookConfig.aTime, true);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (isEffect && (left -= dt) <= 0)
            isEffect = false;
    }

    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (isEffect && IsNormalHit(ps))
            ps.changeRealByChange(bookData.finalMul);
    }

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.normal)
            triggerDialog();
    }
}

public sealed class BookSkill8 : BookSkill56;

/// <summary>In a warning area, normal hits do more damage.</summary>
public sealed class BookSkill136() : BookWarningSkill(BookAura.Keen)
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (isEffect && IsNormalHit(ps))
            ps.changeRealByChange(bookData.finalRate);
    }
}

/// <summary>Raises the critical chance, and normal hits do more damage.</summary>
public sealed class BookSkill176() : BookPropertySkill(BattleProperty.CritChance, BookAura.Keen)
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (IsNormalHit(ps))
            ps.changeRealByChange(BookConfig.aRate);
    }
}

/// <summary>Charged attacks do more damage.</summary>
public sealed class BookSkill37 : BookSkillByIdle
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.charge && IsNormalHit(ps))
            ps.changeRealByChange(bookData.finalMul);
    }
}

/// <summary>A charged attack may lock its foe in place.</summary>
public sealed class BookSkill48 : BookSkillByIdle
{
    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.charge && IsNormalHit(ps) && ps.targetUnit is Foe foe && Chance(bookData.finalRate))
            foe.enterLockState(BookConfig.duration);
    }
}

/// <summary>Every "acount"-th normal hit heals the hero, up to a share of his health in each wave.</summary>
public sealed class BookSkill23 : BookSkill
{
    private readonly LifeSteal lifeSteal = new();

    public override void BattleObject_waveStartEvent() => lifeSteal.BeginWave();

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (lifeSteal.Count(hero, ps, BookConfig.aCount, bookData.finalRate, BookConfig.aRate))
            triggerDialog();
    }
}
