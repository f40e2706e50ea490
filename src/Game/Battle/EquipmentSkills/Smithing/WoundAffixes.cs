namespace Game.Battle;

// The smithing affixes of blades.

/// <summary>Wounds that weapon skills leave do more damage.</summary>
public class ESAByDotRate : EquipmentSmithAbility
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.getWeaponDotsAction += getWeaponDotsAction);
    }

    protected virtual bool Serves(EquipmentSkill skill) => true;

    private void getWeaponDotsAction(EquipmentSkill skill, Dictionary<string, UnitDotCreateObject> dots)
    {
        if (!Serves(skill))
            return;

        foreach (var dot in dots.Values)
            dot.attackRate += (float)ability.actualCount;
    }
}

/// <summary>Wounds that one weapon skill leaves do more damage, for a while after that skill took effect.</summary>
public class EquipmentSmithAbility340101 : ESAByDotRate
{
    private float secondsLeft;

    public bool isEffect => secondsLeft > 0;

    public override void skillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        if (skill.skillOrder == ability.config.order)
            secondsLeft = ability.config.time;
    }

    public override void enableUpdate(float dt) => secondsLeft -= dt;

    protected override bool Serves(EquipmentSkill skill) => isEffect && skill.skillOrder == ability.config.order;
}

public sealed class EquipmentSmithAbility340102 : EquipmentSmithAbility340101;

public sealed class EquipmentSmithAbility340103 : EquipmentSmithAbility340101;

/// <summary>A chance that the weapon skill 35006 leaves its wounds several more times.</summary>
public sealed class EquipmentSmithAbility340104 : EquipmentSmithAbility
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        hero.triggerDotBySkill35006Func = triggerDotBySkill35006Func;
        Scope.Defer(() => hero.triggerDotBySkill35006Func = null);
    }

    private int triggerDotBySkill35006Func() =>
        FloatConvert.toCCRandom01(1) < ability.config.probability ? ability.actualCountInt : 0;
}
