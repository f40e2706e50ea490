namespace Game.Meta;

/// <summary>
/// Unlocks the abilities 2001 to 2006, which change the sword's marks (signs) and their explosion. It has no effect itself.
/// </summary>
public sealed class AbilitySkill2 : AbilitySkill;

/// <summary>An attack may leave additional marks.</summary>
public sealed class AbilitySkill2001 : AbilitySkill
{
    protected override void Begin() => Scope.Listen(hero, it =>
        it.updateSignByAtkAction += signs => signs.count += getCCRandom01() <= Config.aRate ? abilityData.finalCount : 0);
}

/// <summary>Raises the number and the damage of mark explosions.</summary>
public sealed class AbilitySkill2002() : AbilityPropertySkill(BattleProperty.jqybDamageRate)
{
    public override void addProperty()
    {
        base.addProperty();
        setProperty(BattleProperty.jqybCount, abilityData.finalCount);
    }
}

/// <summary>In a warning area, attacks leave additional marks.</summary>
public sealed class AbilitySkill2003 : AbilityWarningSkill
{
    protected override void Begin() =>
        Scope.Listen(hero, it => it.updateSignByAtkAction += signs => signs.count += isEffect ? abilityData.finalCount : 0);
}

public sealed class AbilitySkill2004() : AbilityPropertySkill(BattleProperty.jqybDamageRate);

/// <summary>An explosion of many marks is stronger by each of them.</summary>
public sealed class AbilitySkill2005 : AbilitySkill
{
    public override void createJQYBBulletAction(EquipmentSkill skill, BulletInstanceData burst)
    {
        if (burst.jqybSignCount > Config.aCount)
            burst.attackRate += burst.config.attackRate * burst.jqybSignCount * abilityData.finalRate;
    }
}

/// <summary>When a unit gets marks, reports the nearest foe. Nothing listens to that, so no row names this skill.</summary>
public sealed class AbilitySkill2006 : AbilitySkill
{
    private static readonly IgnoreObject Anybody = new(ignoreCanBeFind: true, ignoreCanBeAttack: true);

    public override void triggerAddSignToUnitAction(HealthUnit unit, int baseCount, int count, SignSource source)
    {
        if (hero.findNearestTarget(unit, Anybody) is { } foe && Vector2.Distance(foe.footCenter, unit.footCenter) <= Config.aRange)
            hero.addSignToUnitByOtherSkillAction?.Invoke(foe);
    }
}
