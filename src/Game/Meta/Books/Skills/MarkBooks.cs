namespace Game.Battle;

/// <summary>Leaves marks on foes while the hero holds a sword.</summary>
public abstract class BookMarkSkill : BookSkill
{
    /// <summary>He holds a sword, and the book's condition holds if it has one.</summary>
    protected bool CanMark => hero.hasSword && HearsCue;

    /// <summary>The foes within this range of his feet, the nearest first.</summary>
    protected List<Foe> FoesAround(float range) =>
        [.. hero.findRangeTarget(range, hero.footCenter).OrderBy(foe => Vector2.Distance(foe.footCenter, hero.footCenter))];

    protected void Mark(IEnumerable<Foe> foes, int count)
    {
        foreach (var foe in foes)
            hero.addSignToUnit(foe, count);
        FoeEffects.Put("eft_skill_20", heroNode.parent!, hero.bodyCenter, SortingLayer.UnitEffect)
            ?.runRemoveActionByAnimationAsINode("skill1");
    }
}

/// <summary>Marks whoever is launched.</summary>
public sealed class BookSkill14 : BookMarkSkill
{
    public override void enemyTriggerHitflyStart(Unit enemy)
    {
        if (CanMark)
            hero.addSignToUnit(enemy as Foe, bookData.finalCount);
    }
}

/// <summary>Marks the nearest foes when he is hurt.</summary>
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

/// <summary>An attack marks its foe.</summary>
public sealed class BookSkill69 : BookWarningMarkSkill
{
    public override void heroOnAttackEvent(Foe foe)
    {
        if (CanMark)
            hero.addSignToUnit(foe, bookData.finalCount);
    }
}

/// <summary>An attack marks everybody around.</summary>
public sealed class BookSkill70 : BookWarningMarkSkill
{
    public override void heroOnAttackEvent(Foe foe)
    {
        if (CanMark)
            Mark(FoesAround((float)bookData.finalMul), BookConfig.aCount);
    }
}

/// <summary>An attack marks the nearest foes once, and shares out the rest of "mul" marks among them by chance.</summary>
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

/// <summary>A critical normal hit marks its foe.</summary>
public sealed class BookSkill165 : BookWarningMarkSkill
{
    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.critical && IsNormalHit(ps) && CanMark)
            hero.addSignToUnit(ps.targetUnit, bookData.finalCount);
    }
}

/// <summary>Marks that go off leave a share of themselves behind. On marked ground the third weapon skill is stronger.</summary>
public sealed class BookSkill74() : BookWarningPropertySkill(BattleProperty.Skill3DamageRate, value: BookValue.ARate)
{
    public override void triggerJQYBAction(EquipmentSkill? skill, BulletInstanceData instanceData)
    {
        if (instanceData is { jqybSignCount: > 0, targetUnit: Foe foe })
            hero.addSignToUnit(foe, (int)Math.Ceiling(instanceData.jqybSignCount * bookData.finalRate));
    }
}

/// <summary>Many marks at once bring some more. Those that it adds itself don't.</summary>
public sealed class BookSkill215 : BookSkill
{
    private bool adding;

    public override void triggerAddSignToUnitAction(HealthUnit unit, int baseCount, int count, int source)
    {
        if (adding || count < BookConfig.triggerCount)
            return;

        adding = true;
        hero.addSignToUnit(unit, bookData.finalCount);
        adding = false;
    }
}
