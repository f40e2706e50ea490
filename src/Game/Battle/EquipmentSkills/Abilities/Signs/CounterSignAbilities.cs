namespace Game.Battle;

/// <summary>Leaves signs on a foe who attacked the hero.</summary>
public abstract class EquipmentAbilityByCounterSign : EquipmentAbility
{
    protected void Counter(Foe attacker, int signs, SignSource source)
    {
        hero.addSignToUnit(attacker, signs, source);
        hero.AddEffect("eft_skill_20", SortingLayer.UnitEffect, hero.bodyCenter)?.runRemoveActionByAnimationAsINode("skill1");
        triggerEffectDisplay();
    }
}

/// <summary>Leaves signs on the attacker after every hit that the hero takes.</summary>
public sealed class EquipmentAbility203 : EquipmentAbilityByCounterSign
{
    public override void hurtEvent(UnitHurtParameters ps)
    {
        if (ps.sourceUnit is Foe { active: true } attacker)
            Counter(attacker, ability.finalSignCount, SignSource.None);
    }
}

/// <summary>Leaves signs on the attacker after so many dodges. The count goes on from wave to wave.</summary>
public abstract class EquipmentAbilityByDodgeSign : EquipmentAbilityByCounterSign
{
    private int _currentCount;

    public virtual int maxDodgeCount => 1;

    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData)
    {
        if (ps.sourceUnit is Foe { active: true } attacker && CountUp(ref _currentCount, maxDodgeCount))
            Answer(attacker);
    }

    protected abstract void Answer(Foe attacker);
}

/// <summary>A chance to leave a random number of signs on the attacker after each dodge.</summary>
public sealed class EquipmentAbility204 : EquipmentAbilityByDodgeSign
{
    protected override void Answer(Foe attacker)
    {
        if (Chance(Config.rate))
            Counter(attacker, IC.GetRandom(ability.finalSignMinCount, ability.finalSignMaxCount), SignSource.Dodge);
    }
}

/// <summary>Always leaves signs after so many dodges; the hero also dodges more.</summary>
public sealed class EquipmentAbility215 : EquipmentAbilityByDodgeSign
{
    public override int maxDodgeCount => ability.finalSignMaxCount;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        SetShare(BattleProperty.Dodge, Config.rate);
    }

    protected override void Answer(Foe attacker) => Counter(attacker, Config.count, SignSource.Dodge);
}
