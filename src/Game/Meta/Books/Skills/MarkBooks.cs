namespace Game.Battle;

/// <summary>Puts marks on foes while the hero holds a sword.</summary>
public abstract class BookMarkSkill : BookSkill
{
    /// <summary>Whether the hero holds a sword and the book's condition, if any, holds.</summary>
    protected bool CanMark => hero.hasSword && HearsCue;

    /// <summary>The foes within this range of the hero's feet, nearest first.</summary>
    protected List<Foe> FoesAround(float range) =>
        [.. hero.findRangeTarget(range, hero.footCenter).OrderBy(foe => Vector2.Distance(foe.footCenter, hero.footCenter))];

    protected void Mark(IEnumerable<Foe> foes, int count)
    {
        foreach (var foe in foes)
            hero.addSignToUnit(foe, count);
        heroNode.parent!.PutFigure("eft_skill_20", hero.bodyCenter, SortingLayer.UnitEffect)
            ?.runRemoveActionByAnimationAsINode("skill1");
    }
}

/// <summary>Marks launched foes.</summary>
public sealed class BookSkill14 : BookMarkSkill
{
    public override void enemyTriggerHitflyStart(Unit enemy)
    {
        if (CanMark)
            hero.addSignToUnit(enemy as Foe, bookData.finalCount);
    }
}

/// <summary>Marks the nearest foes when the hero is hurt.</summary>
public sealed class BookSkill18 : BookMarkSkill
{
    public override void hurtEvent(UnitHurtParameters ps)
    {
        if (CanMark)
            Mark(FoesAround(BookConfig.aRange).Take(BookConfig.aCount), bookData.finalCount);
    }
}

public abstract class BookWarningMarkSkill : BookMarkSkill
{
    protected override bool? Condition => InWarningArea;
}

/// <summary>In a warning area, an attack marks its foe.</summary>
public sealed class BookSkill69 : BookWarningMarkSkill
{
    public override void heroOnAttackEvent(Foe foe)
    {
        if (CanMark)
            hero.addSignToUnit(foe, bookData.finalCount);
    }
}

/// <summary>In a warning area, an attack marks all foes around the hero.</summary>
public sealed class BookSkill70 : BookWarningMarkSkill
{
    public override void heroOnAttackEvent(Foe foe)
    {
        if (CanMark)
            Mark(FoesAround((float)bookData.finalMul), BookConfig.aCount);
    }
}

/// <summary>In a warning area, an attack marks the nearest foes once and spreads the rest of "mul" marks at random.</summary>
public sealed class BookSkill71 : BookWarningMarkSkill
{
    public override void heroOnAttackEvent(Foe foe)
    {
        if (!CanMark)
            return;

        var nearest = FoesAround(float.MaxValue).Take(bookData.finalCount).ToList();
        Mark(nearest, 1);
        var rest = (int)bookData.finalMul - nearest.Count;
        for (var i = 0; i < nearest.Count && rest > 0; i++)
        {
            var share = IntConvert.toCCRandomIndex(rest + 1);
            if (share > 0)
                hero.addSignToUnit(nearest[i], share);
            rest -= share;
        }
    }
}

/// <summary>In a warning area, a critical normal hit marks its foe.</summary>
public sealed class BookSkill165 : BookWarningMarkSkill
{
    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.critical && IsNormalHit(ps) && CanMark)
            hero.addSignToUnit(ps.targetUnit, bookData.finalCount);
    }
}

/// <summary>When marks explode, a share of them stays. In a warning area the third weapon skill does more damage.</summary>
public sealed class BookSkill74() : BookWarningPropertySkill(BattleProperty.Skill3DamageRate, value: BookValue.ARate)
{
    public override void triggerJQYBAction(EquipmentSkill? skill, BulletInstanceData instanceData)
    {
        if (instanceData is { jqybSignCount: > 0, targetUnit: Foe foe })
            hero.addSignToUnit(foe, SignCountObject.RoundUp(instanceData.jqybSignCount * bookData.finalRate));
    }
}

/// <summary>When "triggerCount" marks or more are added at once, this adds further ones; its own don't count.</summary>
public sealed class BookSkill215 : BookSkill
{
    private bool adding;

    public override void triggerAddSignToUnitAction(HealthUnit unit, int baseCount, int count, SignSource source)
    {
        if (adding || count < BookConfig.triggerCount)
            return;

        adding = true;
        hero.addSignToUnit(unit, bookData.finalCount);
        adding = false;
    }
}
