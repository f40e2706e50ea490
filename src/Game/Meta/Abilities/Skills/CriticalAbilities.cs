namespace Game.Meta;

/// <summary>Raises critical chance and critical damage.</summary>
public sealed class AbilitySkill3() : AbilityPropertySkill(BattleProperty.CritChance, "eft_skill_49")
{
    public override void addProperty()
    {
        base.addProperty();
        setProperty(BattleProperty.CritDamageRate, Config.aMul);
    }
}

public sealed class AbilitySkill3001() : AbilityPropertySkill(BattleProperty.CritChance);

public sealed class AbilitySkill3002() : AbilityWarningPropertySkill(BattleProperty.CritChance);

public sealed class AbilitySkill3003() : AbilityPropertySkill(BattleProperty.CritDamageRate)
{
    public override double propertyValue => abilityData.finalMul;
}

/// <summary>In a warning area, critical damage rises with the number of normal hits, at three thresholds.</summary>
public sealed class AbilitySkill3004 : AbilityWarningSkill
{
    private int attackCount;

    public override void addEffect() => attackCount = 0;

    public override void removeEffect() => attackCount = 0;

    public override void hurtStartEvent(UnitHurtParameters ps)
    {
        if (isEffect && ps is { targetUnit.group: UnitGroup.Foe, normal: true, normalSource: true })
            attackCount++;
    }

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        // The threshold itself is added to the critical damage.
        foreach (var threshold in (ReadOnlySpan<int>)[Config.aCount, Config.aCount1, Config.aCount2])
        {
            if (ps.targetUnit.active && attackCount >= threshold)
                ps.updateCrit(0, abilityData.finalMul + threshold);
        }
    }
}

/// <summary>A critical hit may drop a bullet at the foe's feet.</summary>
public sealed class AbilitySkill3005 : AbilitySkill
{
    public override void afterTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.critical && getCCRandom01() <= Config.aRate)
            hero.createBullet(createBulletInstance(Config.bullet!, ps.targetUnit.footCenter));
    }
}

/// <summary>Any hit may become critical, with additional damage.</summary>
public sealed class AbilitySkill9019 : AbilitySkill
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.targetUnit.active && getCCRandom01() < Config.aRate)
            ps.updateCrit(1, abilityData.finalMul);
    }
}
