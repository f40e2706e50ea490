namespace Game.Battle;

/// <summary>Normal hits are stronger for the first seconds of each wave's fighting.</summary>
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

/// <summary>On marked ground normal hits are stronger.</summary>
public sealed class BookSkill136() : BookWarningSkill(BookAura.Keen)
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (isEffect && IsNormalHit(ps))
            ps.changeRealByChange(bookData.finalRate);
    }
}

/// <summary>More critical hits, and stronger normal ones.</summary>
public sealed class BookSkill176() : BookPropertySkill(BattleProperty.CritChance, BookAura.Keen)
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (IsNormalHit(ps))
            ps.changeRealByChange(BookConfig.aRate);
    }
}

/// <summary>A charged strike is stronger.</summary>
public sealed class BookSkill37 : BookSkillByIdle
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.charge && IsNormalHit(ps))
            ps.changeRealByChange(bookData.finalMul);
    }
}

/// <summary>A charged strike may hold its foe in place.</summary>
public sealed class BookSkill48 : BookSkillByIdle
{
    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.charge && IsNormalHit(ps) && ps.targetUnit is Foe foe && Chance(bookData.finalRate))
            foe.enterLockState(BookConfig.duration);
    }
}

/// <summary>Every so many normal hits heal him, up to a share of his health in each wave.</summary>
public sealed class BookSkill23 : BookSkill
{
    private const double LeastHeal = 0.001;

    private int count;
    private double currentHealRate;
    private bool hadShowTips;

    public override void BattleObject_waveStartEvent() => (currentHealRate, hadShowTips) = (0, false);

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (!IsNormalHit(ps) || !Counted(ref count, BookConfig.aCount))
            return;

        var allowed = BookConfig.aRate - currentHealRate;
        if (allowed <= LeastHeal)
        {
            if (!hadShowTips)
                damageTextObject.addText(LocalizedUtils.StringForKey("本关吸血已达上限"), DamageTextType.heal);
            hadShowTips = true;
            return;
        }

        var share = Math.Min(bookData.finalRate * (1 + hero.xixueRate), Math.Min(1 - heroData.healthObj.floatProgress, allowed));
        if (share <= LeastHeal)
            return;

        currentHealRate += share;
        hero.cure(heroData.maxHealth * share);
        triggerDialog();
    }
}
