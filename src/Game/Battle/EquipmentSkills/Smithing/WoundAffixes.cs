namespace Game.Battle;

// The affixes that smithing brings to blades.

/// <summary>The wounds that weapon skills leave do more.</summary>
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

/// <summary>Only those of one skill, and only for a while after it took effect.</summary>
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

/// <summary>The weapon skill 35006 may leave its wounds several times more.</summary>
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
